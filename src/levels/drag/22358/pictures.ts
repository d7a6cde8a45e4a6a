/** The hardware shop a minute before closing, and grandpa on the phone with his thumb in a pipe. */
import {
  at,
  buns,
  bust,
  C,
  card,
  cel,
  centred,
  clipTo,
  ellipse,
  fill,
  hand,
  head,
  INK,
  LOOKS,
  line,
  type PersonOptions,
  pictures,
  place,
  prop,
  put,
  rival,
  roundRect,
  scene,
  stack,
  tapeRoll,
  words,
} from '../../../../kit/index.ts';

const KEEPER: PersonOptions = {
  hair: 'receding',
  outfit: 'apron',
  colour: '#3F6FC8',
  wears: ['moustache'],
  pose: 'hips',
  look: -1,
};

const elbow = (width: number) =>
  centred(
    stack(
      line('M-34,-34V6Q-34,34 -6,34H34', INK, width + 9),
      line('M-34,-34V6Q-34,34 -6,34H34', '#AEB8D4', width),
      line('M-37,-30V6Q-37,30 -6,31H30', '#E6EBF7', width * 0.25),
      cel(roundRect(-34 - width * 0.7, -50, width * 1.4, 18, 4), '#8E9BC0', { line: 4 }),
      cel(roundRect(32, 34 - width * 0.7, 18, width * 1.4, 4), '#8E9BC0', { line: 4 }),
    ),
  );
const washer = stack(
  line(ellipse(0, 0, 30), INK, 30),
  line(ellipse(0, 0, 30), '#5A5570', 20),
  line('M-24,-18Q-14,-30 4,-31', '#8E89A8', 5),
);
const valve = stack(
  line('M-46,24H46', INK, 33),
  line('M-46,24H46', '#D9A94E', 23),
  line('M0,20V-26', INK, 19),
  line('M0,20V-26', '#D9A94E', 10),
  line(ellipse(0, -30, 36, 14), INK, 21),
  line(ellipse(0, -30, 36, 14), C.red, 12),
);
const straight = stack(
  line('M-40,30L40,-30', INK, 31),
  line('M-40,30L40,-30', '#AEB8D4', 22),
  line('M-42,24L34,-33', '#E6EBF7', 5),
);
const goods = {
  10: elbow(18),
  11: elbow(36),
  12: prop('wrench', 90),
  13: centred(tapeRoll(84, '#FFFFFF')),
  14: washer,
  15: centred(valve),
  16: prop('tap', 92),
  17: prop('bucket', 88),
  18: prop('plunger', 92),
  19: centred(buns(1, 84)),
  20: prop('hammer', 90),
  21: prop('screwdriver', 90),
  22: prop('nut-and-bolt', 86),
  23: prop('light-bulb', 86),
  24: prop('paintbrush', 90),
  25: straight,
  26: prop('carpentry-saw', 90),
  27: prop('electric-plug', 88),
};
/** A wall of holes and hooks; every shelf has its prices. */
const boards = stack(
  cel(roundRect(-368, -300, 736, 424, 10), '#4FA39A'),
  fill(
    Array.from({ length: 84 }, (_, i) => ellipse(-340 + (i % 14) * 52, -280 + Math.floor(i / 14) * 72, 4)).join(''),
    '#35807A',
  ),
  [-160, -26, 108].map((y, row) =>
    stack(
      cel(roundRect(-362, y, 724, 20, 5), '#E8B068'),
      Array.from({ length: 6 }, (_, i) =>
        at(
          stack(
            cel(roundRect(-22, -11, 44, 24, 4), '#FFF6E3', { line: 4 }),
            words(String(3 + ((i * 7 + row * 5) % 9)), 18),
          ),
          (i - 2.5) * 118,
          y + 12,
        ),
      ),
    ),
  ),
);
/** Grandpa in the bathroom: his thumb in the pipe, the telephone at his ear. */
const stuck = (mood: PersonOptions['mood']) =>
  stack(
    at(bust({ ...LOOKS.grandpa, mood, pose: 'phone', look: -1 }, 60), 24, 76, { scale: 0.58 }),
    line('M-90,46H-34', INK, 29),
    line('M-90,46H-34', '#AEB8D4', 20),
    prop('sweat-droplets', 40, { x: -40, y: 0 }),
    at(hand('fist', { size: 0.5 }), -22, 46, { flip: true }),
  );
const wave = 'M-100,0q12,-12 25,0t25,0t25,0t25,0t25,0t25,0t25,0t25,0V170H-100z';
const water = stack(
  prop('duck', 30, { x: 66, y: -12 }),
  fill(wave, '#5FB8F0', { opacity: 0.72 }),
  line(wave, '#FFFFFF', 3),
);

export default pictures('f22358', {
  bg: scene(place('workshop', { size: 'full', time: 'evening', things: 'none' }), put(boards, 500, 875, { lit: true })),
  call: stack(
    cel(roundRect(-84, -74, 168, 148, 16), '#BFE3D6'),
    clipTo(stuck('shock'), roundRect(-80, -70, 160, 140, 13)),
  ),
  water,
  keeper: rival('店老板', KEEPER, { head: ['doubt', 'smug', 'happy', 'shock'] }),
  flood: at(
    stack(
      cel(roundRect(-84, -74, 168, 148, 12), '#BFE3D6', { line: 3 }),
      clipTo(
        stack(
          stuck('laugh'),
          at(water, 0, 46),
          prop('tropical-fish', 26, { x: 6, y: 62 }),
          prop('soap', 20, { x: -60, y: 44 }),
        ),
        roundRect(-82, -72, 164, 144, 11),
      ),
    ),
    0,
    0,
    { scale: 3.6 },
  ),
  basket: stack(
    cel('M-112,-30H112L96,70H-96z', '#E0453A', {
      inside: line(
        'M-130,-4H130M-130,22H130M-130,48H130M-76,-40L-66,90M-26,-40L-22,90M26,-40L22,90M76,-40L66,90',
        '#B93A34',
        7,
      ),
    }),
    cel(roundRect(-122, -46, 244, 22, 10), '#FF8A80'),
  ),
  again: stack(cel(ellipse(0, 0, 40), C.green), prop('telephone-receiver', 50)),
  ...goods,
  banner: card.plain(
    '#9CD0E0',
    [head({ ...LOOKS.grandpa, mood: 'shock', look: 1 }), 98, 92, { scale: 1.1 }],
    [prop('mobile-phone', 84), 26, 100, { turn: -8 }],
    [hand('fist', { size: 0.8 }), 22, 126],
    [line('M196,148H320', '#3D2436', 62), 0, 0],
    [line('M196,148H320', '#AEB8D4', 52), 0, 0],
    [hand('fist', { size: 0.95 }), 190, 148],
    [prop('sweat-droplets', 92), 240, 62],
  ),
});
