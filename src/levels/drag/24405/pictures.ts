/** An old house in the snow on the night of the full moon: a household goes into a box marked with the moon. */
import {
  at,
  basin,
  C,
  card,
  cel,
  crock,
  ellipse,
  fill,
  glow,
  guest,
  head,
  INK,
  LOOKS,
  ladder,
  line,
  pictures,
  place,
  polygon,
  prop,
  repaired,
  roundRect,
  scene,
  sewingMachine,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

const hotpot = stack(
  cel(polygon([-24, 20], [24, 20], [36, 44], [-36, 44]), '#B5722E'),
  line('M-52,-4q-18,0 -14,18M52,-4q18,0 14,18', INK, 14),
  line('M-52,-4q-18,0 -14,18M52,-4q18,0 14,18', '#E09A3E', 6),
  cel('M-56,-18H56Q54,28 0,30Q-54,28 -56,-18z', '#E09A3E'),
  cel(ellipse(0, -18, 56, 15), '#F7C56A'),
  fill(ellipse(0, -17, 45, 10), '#D8503F'),
  cel(polygon([-19, -14], [19, -14], [10, -66], [-10, -66]), '#E09A3E'),
  cel(ellipse(0, -66, 13, 5), '#F7C56A', { line: 3 }),
  line('M-6,-78q-9,-10 0,-20t0,-16M8,-80q-7,-9 0,-17', '#FFFFFF', 5),
);
const gramophone = stack(
  cel(roundRect(-48, 0, 96, 42, 6), '#8A5A3C', { inside: line('M-48,26H48', '#6E452C', 5) }),
  cel(ellipse(-10, 0, 36, 9), '#3A3550'),
  fill(ellipse(-10, 0, 10, 3), C.red),
  line('M34,2V-26Q34,-44 18,-52', INK, 17),
  line('M34,2V-26Q34,-44 18,-52', '#C98A2E', 8),
  cel('M28,-46L12,-62L-60,-74Q-40,-124 26,-118Q46,-90 28,-46z', '#F0B93A'),
  at(cel(ellipse(0, 0, 50, 24), '#B5722E'), -20, -98, { turn: -26 }),
);
const lock = stack(
  line('M-14,-6V-26Q-14,-42 0,-42T14,-26V-6', INK, 14),
  line('M-14,-6V-26Q-14,-42 0,-42T14,-26V-6', '#D9962E', 7),
  cel(roundRect(-28, -8, 56, 42, 7), '#F0B93A'),
  fill(ellipse(0, 10, 5, 8), INK),
);
const theQuilt = stack(
  cel(roundRect(-54, -40, 108, 84, 6), '#E8455E', { inside: line(roundRect(-44, -30, 88, 64, 4), '#FFD95E', 4) }),
  prop('peacock', 52, { line: 2.5 }),
);
const deed = stack(
  cel(roundRect(-34, -42, 68, 84, 3), '#FFF0D0'),
  words('房契', 26, { colour: '#B8324A' }),
  cel(ellipse(14, 26, 10), '#E8455E', { line: 2 }),
);
const coat = stack(
  line('M0,-50q-10,-14 4,-18M-40,-28L0,-50L40,-28', INK, 5),
  cel('M-30,-34H30L54,-16L42,22L34,14V70H-34V14L-42,22L-54,-16z', '#5C6A8A', {
    inside: line('M0,-34V70', '#3F4C6A', 5),
  }),
);
const button = (text: string, colour: string) =>
  stack(cel(roundRect(-62, -32, 124, 64, 14), colour), words(text, 36, { colour: '#FFFFFF', line: 4 }));

export default pictures('f24405', {
  bg: scene(
    place('countryYard', {
      size: 'full',
      time: 'night',
      weather: 'snowed',
      without: ['tree', 'well', 'henHouse', 'table', 'stoolLeft', 'stoolRight'],
    }),
  ),
  sky: fill(ellipse(0, 0, 50), '#3F3F93'),
  banner: card.plain(
    card.ground('night', '#2B3580'),
    [glow(130, '#FFF3B0'), 216, 58],
    [prop('full-moon', 104), 216, 58],
    [
      at(
        stack(
          line('M-18,0V-170M18,0V-170M-18,-24H18M-18,-60H18M-18,-96H18M-18,-132H18', INK, 13),
          line('M-18,0V-170M18,0V-170M-18,-24H18M-18,-60H18M-18,-96H18M-18,-132H18', WOOD.rail, 6),
        ),
        0,
        0,
        { turn: 12 },
      ),
      170,
      196,
    ],
    [head({ ...LOOKS.grandma, mood: 'love' }), 74, 112, { scale: 0.76 }],
  ),
  yeye: repaired(
    '爷爷',
    { age: 'old', hair: 'curly', hairColour: 'white', wears: ['moustache'] },
    {
      whole: [
        { outfit: 'coat', colour: '#5C6A8A', pose: 'crossed', mood: 'doubt' },
        { outfit: 'vest', skin: '#FF9F86', pose: 'cheer', mood: 'laugh' },
        { outfit: 'flowered', pose: 'hold', mood: 'shy' },
      ],
    },
  ),
  nainai: guest('奶奶', {
    sex: 'f',
    age: 'old',
    hair: 'bun',
    outfit: 'winter',
    colour: '#B86BA8',
    wears: ['glasses'],
    pose: 'hold',
    mood: 'happy',
  }),
  moon: stack(glow(150, '#FFF3B0'), prop('full-moon', 104)),
  box: stack(
    cel(roundRect(-76, -70, 152, 96, 8), '#C98A4E', { inside: line('M-76,-40H76M-76,-8H76', '#A8673A', 5) }),
    fill(roundRect(-40, -74, 80, 12, 5), INK),
    at(prop('full-moon', 52), 0, -22),
  ),
  plate: stack(
    cel(roundRect(-92, -26, 184, 52, 12), '#3A2F6E'),
    at(words('元', 26, { colour: '#FFE08A' }), 68, 0),
    prop('crescent-moon', 32, { x: -66, line: 2 }),
  ),
  ladder: ladder({ height: 330, lean: 40 }),
  sell: button('卖', '#E8705A'),
  keep: button('不卖', '#5CC94C'),
  xue: stack(cel(ellipse(0, 0, 36), '#FFFFFF'), fill(ellipse(-10, -12, 9, 6), '#DCE8FF')),
  pa_1: sewingMachine(),
  pa_2: hotpot,
  pa_3: stack(prop('mantelpiece-clock', 84), cel(roundRect(-56, 38, 112, 12, 4), '#A8673A', { line: 4 })),
  pa_4: gramophone,
  pa_5: stack(line('M-14,-70q14,-12 14,6V-24', INK, 5), prop('bacon', 80, { turn: 60 })),
  pa_6: lock,
  pa_7: prop('goose', 104),
  pa_8: stack(
    cel(roundRect(-30, -10, 60, 44, 8), '#5F8FA8'),
    line('M-30,-12V-36H30V-12', INK, 9),
    prop('fire', 36, { y: -28, line: 3 }),
  ),
  pa_9: basin(78),
  pa_10: theQuilt,
  pa_11: coat,
  pa_12: deed,
  pa_13: at(crock(84, '#5A3A2E'), 0, 42),
});
