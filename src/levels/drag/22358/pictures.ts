/** The hardware shop a minute before closing, and grandpa on the phone with his thumb in a pipe. */
import {
  at,
  buns,
  C,
  cel,
  centred,
  clipTo,
  ellipse,
  fill,
  framed,
  gradient,
  INK,
  LOOKS,
  line,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  repaired,
  rival,
  rod,
  roundRect,
  scene,
  stack,
  tapeRoll,
  words,
} from '../../../../kit/index.ts';

/**
 * He has no mood of his own, because the keeper picture gives him four heads to change: 0 doubt, 1
 * smug, 2 happy, 3 shock. FACES in index.ts picks them by these numbers, so the order of the heads
 * must stay; the last thing asked for, the bun, gets 3.
 */
const KEEPER: PersonOptions = {
  hair: 'receding',
  outfit: 'apron',
  colour: '#3F6FC8',
  wears: ['moustache'],
  pose: 'hips',
  look: -1,
};

/**
 * One bend for two goods that differ only in thickness. The dark line is 9 wider than the pipe and
 * shows as a rim of 4.5 on either side; gleam and collars grow with the width. At 18 the collars
 * are 25.2 across, at 36 they are 50.4.
 */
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
/**
 * Two strokes on one circle: 30 wide in ink, 20 wide in rubber, which leaves a rim of 5 inside and
 * outside. With a radius of 30 the hole keeps a radius of 15.
 */
const washer = stack(
  line(ellipse(0, 0, 30), INK, 30),
  line(ellipse(0, 0, 30), '#5A5570', 20),
  line('M-24,-18Q-14,-30 4,-31', '#8E89A8', 5),
);
/**
 * Drawn from back to front: pipe, stem, then the wheel, which hides the end of the stem. Its
 * origin is on the stem and not in the middle, so goods centres it.
 */
const valve = stack(
  rod('M-46,24H46', '#D9A94E', 23, { line: 5 }),
  rod('M0,20V-26', '#D9A94E', 10),
  line(ellipse(0, -30, 36, 14), INK, 21),
  line(ellipse(0, -30, 36, 14), C.red, 12),
);
const straight = stack(rod('M-40,30L40,-30', '#AEB8D4', 22), line('M-42,24L34,-33', '#E6EBF7', 5));
/**
 * Keyed by the id under which each is sold. 10 to 19 are what ASKS in index.ts wants, 20 to 27 are
 * there to be mistaken for them. The scene draws a fitted part from the same picture as the one on
 * the shelf, so a new drawing changes both.
 */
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
  19: centred(buns(1, 112)),
  20: prop('hammer', 90),
  21: prop('screwdriver', 90),
  22: prop('nut-and-bolt', 86),
  23: framed(prop('light-bulb', 86), -44, -44, 88, 88),
  24: prop('paintbrush', 90),
  25: straight,
  26: prop('carpentry-saw', 90),
  27: prop('electric-plug', 88),
};
/** Shelves of three, as high as the shop, each with its prices. */
const ROWS = [0, 1, 2, 3, 4, 5];
/**
 * The columns are 132 apart and the rows 88, the same numbers as across and step in the scene's
 * shelves; change them together or the goods leave their cards. A price depends on the position
 * and not on the thing: the top row reads 3, 10, 8, and the remainder of 9 keeps all of them
 * between 3 and 11.
 */
const boards = stack(
  cel(roundRect(-218, -34, 436, 552, 10), '#4FA39A'),
  // Each hangs on its card, as tools do.
  ROWS.map((row) =>
    [-1, 0, 1].map((i) =>
      stack(
        cel(roundRect(i * 132 - 52, row * 88 - 22, 104, 80, 8), '#D6F0E4', { line: 4 }),
        fill(ellipse(i * 132, row * 88 - 14, 5), '#4FA39A'),
      ),
    ),
  ),
  ROWS.map((row) =>
    at(
      stack(
        cel(roundRect(-214, 0, 428, 17, 5), '#E8B068'),
        [-1, 0, 1].map((i) =>
          at(
            stack(
              cel(roundRect(-20, -9, 40, 21, 4), '#FFF6E3', { line: 4 }),
              words(String(3 + (((i + 1) * 7 + row * 5) % 9)), 16),
            ),
            i * 132,
            10,
          ),
        ),
      ),
      0,
      56 + row * 88,
    ),
  ),
);
/**
 * Its origin is in the middle of the upper edge. The front starts at 30, under a top 34 high, and
 * overlaps it by 4 so that no gap can show.
 */
const counter = stack(
  cel(roundRect(-520, 0, 1040, 34, 8), '#F0BC74'),
  cel(roundRect(-520, 30, 1040, 260, 4), '#E2A868', {
    inside: line('M-340,60V290M-120,60V290M120,60V290M340,60V290', '#C4854A', 7),
  }),
);
/** What the telephone shows: a bathroom, and a pipe that ends too early. */
const GLASS = roundRect(-134, -268, 268, 536, 30);
/**
 * The glass is 20 smaller than the case on each side. Tiles and pipe run past it and are clipped,
 * so no edge of theirs shows, and the outline comes after the clip to cover the cut. The scene's
 * mask is 264 by 532 against 268 by 536 here and has to follow a change of GLASS.
 */
const call = stack(
  cel(roundRect(-154, -288, 308, 576, 46), '#43365C'),
  clipTo(
    stack(
      fill('M-140,-270H140V270H-140z', '#C9EBDD'),
      line(
        'M-140,-180H140M-140,-90H140M-140,0H140M-140,90H140M-140,180H140M-90,-270V270M0,-270V270M90,-270V270',
        '#A9D6C6',
        4,
      ),
      rod('M-150,100H-84', '#AEB8D4', 26),
      cel(roundRect(-100, 76, 20, 48, 5), '#8E9BC0'),
    ),
    GLASS,
  ),
  line(GLASS, INK, 6),
  fill(ellipse(0, -278, 6), '#8E89A8'),
);
/**
 * Two bursts, above and below the origin, so the whole jet swings round the hole when index.ts
 * turns it.
 */
const spray = stack(
  prop('sweat-droplets', 92, { x: 6, y: -60 }),
  prop('sweat-droplets', 70, { x: -6, y: 58, turn: 200 }),
);
/**
 * Wider than the glass, at 150 against 134 to either side, and 560 deep. Bought parts lift the
 * water by 20 each, ten times in all, and the depth keeps its lower end below the glass
 * throughout.
 */
const WAVE = 'M-150,0q12,-14 25,0t25,0t25,0t25,0t25,0t25,0t25,0t25,0t25,0t25,0t25,0t25,0V560H-150z';
/**
 * The white line runs round the whole shape, but within the glass only the crest is seen, as sides
 * and bottom fall outside.
 */
const wave = stack(fill(WAVE, '#5FB8F0', { opacity: 0.74 }), line(WAVE, '#FFFFFF', 5));
/**
 * Each repeat is 100 wide, so ten of them lead from -500 to 500; the count must fit the width.
 */
const FLOOD = `M-500,0${'q25,-20 50,0t50,0'.repeat(10)}V260H-500z`;
/** Over the lower edge of the telephone, into the shop. */
const leak = stack(
  cel('M-128,-14q16,-14 32,0t32,0t32,0t32,0t32,0t32,0t32,0t32,0Q140,50 148,128H-148Q-140,50 -128,-14z', '#5FB8F0', {
    inside: line('M-92,20Q-96,60 -104,110M-30,14V80M38,22V104M92,10Q96,40 102,80', '#D6F0FC', 9),
  }),
  line('M-128,-14q16,-14 32,0t32,0t32,0t32,0t32,0t32,0t32,0t32,0', '#FFFFFF', 9),
  [-130, -78, -26, 26, 78, 130].map((x, i) => fill(ellipse(x, 126, 34, 16 + (i % 2) * 6), '#FFFFFF')),
  [-176, 172, 186].map((x, i) => prop('droplet', 36 - i * 4, { x, y: 70 - i * 30 })),
);
/**
 * The hand that holds the pipe shut. The second whole look replaces this arm with a higher target,
 * 176 instead of 240.
 */
const GRANDPA: PersonOptions = { armsDo: [{ to: [-108, 240] }, undefined] };

/**
 * In feeding, the telephone and the clipped figure share the position (336, 800) and the scale
 * 1.32, and must be moved together, or grandpa slips out of his glass. The lower edge of the glass
 * is then at 800 + 268 * 1.32, about 1154, and the leak at 1136 starts just above it.
 */
export default pictures('f22358', {
  bg: scene(
    place('workshop', { size: 'full', time: 'evening', things: 'none', without: ['window', 'lamp'] }),
    put(boards, 664, 584, { lit: true }),
  ),
  counter,
  call,
  spray,
  wave,
  grandpa: repaired('grandpa', GRANDPA, {
    whole: [
      { ...GRANDPA, mood: 'shock' },
      { ...GRANDPA, mood: 'laugh', armsDo: [{ to: [-108, 176] }, undefined] },
    ],
  }),
  keeper: rival('店老板', KEEPER, { head: ['doubt', 'smug', 'happy', 'shock'] }),
  lunch: stack(cel(roundRect(-62, -12, 124, 44, 10), '#C9D2E6'), line('M-48,2H48', '#FFFFFF', 5)),
  duck: prop('duck', 110),
  hangUp: stack(cel(ellipse(0, 0, 34), '#E0453A'), prop('telephone-receiver', 40, { turn: 135 })),
  bun: centred(buns(1, 112)),
  /** So near that only the pane is between them. */
  feeding: ownScreen(
    gradient(['#F6C48E', '#E39A62']),
    fill(ellipse(640, 700, 420, 420), '#FFE7B0', { opacity: 0.45 }),
    at(call, 336, 800, { scale: 1.32 }),
    at(
      clipTo(
        stack(
          at(
            person({
              ...LOOKS.grandpa,
              side: 'right',
              mood: 'laugh',
              armsDo: [{ to: [-90, 150] }, { to: [-70, 140] }],
              shadow: false,
            }),
            40,
            416,
            { scale: 1.32 },
          ),
          at(wave, 0, 90),
          prop('duck', 84, { x: -88, y: 66 }),
          line('M84,-250L20,-150M116,-220L70,-148', '#FFFFFF', 10, { opacity: 0.6 }),
        ),
        GLASS,
      ),
      336,
      800,
      { scale: 1.32 },
    ),
    at(leak, 336, 1136, { scale: 1.32 }),
    at(
      person({
        ...LOOKS.chengNuo,
        side: 'right',
        mood: 'happy',
        armsDo: [{ to: [150, 236] }, { to: [144, 226] }],
        shadow: false,
      }),
      760,
      1330,
      { scale: 1.62, flip: true },
    ),
    at(centred(buns(1, 150)), 508, 900),
    at(fill(FLOOD, '#5FB8F0', { opacity: 0.86 }), 500, 1250),
    at(line(FLOOD, '#FFFFFF', 7), 500, 1250),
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
  banner: poster(
    '#9CD0E0',
    'rays',
    [person({ ...LOOKS.grandpa, mood: 'shock', armsDo: [{ to: [-116, 262] }, undefined] }), 176, 374, { scale: 0.94 }],
    [rod('M-160,0H0', '#AEB8D4', 34), 62, 126],
    [prop('sweat-droplets', 84), 56, 62],
    [wave, 151, 148],
  ),
});
