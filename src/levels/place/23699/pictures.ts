/** Two ginkgo trees on both sides of a village road, in the last week of their gold. */
import {
  at,
  basin,
  bench,
  C,
  card,
  cel,
  ellipse,
  fill,
  guest,
  line,
  living,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  stack,
  suona,
  words,
} from '../../../../kit/index.ts';

const GOLD = '#F7C53A';
const blob = (places: readonly (readonly [number, number, number])[]) =>
  places.map(([x, y, r]) => ellipse(x, y, r)).join('');
const crown = cel(
  blob([
    [0, -40, 74],
    [-62, 0, 50],
    [62, 0, 50],
    [-34, 40, 44],
    [34, 40, 44],
  ]),
  GOLD,
  {
    inside: fill(
      blob([
        [-40, -60, 9],
        [30, -70, 8],
        [-70, 4, 8],
        [66, -14, 9],
        [0, 62, 8],
      ]),
      '#FFE48A',
    ),
  },
);
const ginkgo = (mood: 'shy' | 'love') =>
  stack(
    cel('M-36,0C-22,-60 -26,-150 -30,-290H30C26,-150 22,-60 36,0L58,8H-58z', '#9A6B48', {
      inside: line('M-8,-40v-90M12,-90v-80M-10,-180v-60', '#7A5236', 5),
    }),
    at(living(crown, { mood, size: 0.46, limbs: false, at: 0.6 }), 0, -350, { scale: 1.12 }),
  );
const gown = cel('M-44,-100H44L40,-40L92,100Q0,122 -92,100L-40,-40z', '#D8303F', {
  inside: stack(line('M-110,84Q0,106 110,84', C.yellow, 8), line('M0,-110V120', '#F2C14E', 5)),
});
const suit = cel('M-46,-100H46L58,96H-58z', '#3F4A7D', {
  inside: stack(fill('M-14,-104H14L0,-30z', '#FFFFFF'), fill(ellipse(0, 4, 6) + ellipse(0, 44, 6), '#FFD25A')),
});
const veil = cel('M-92,-70Q0,-112 92,-70L108,52Q0,76 -108,52z', '#D8303F', {
  inside: line('M-112,40Q0,64 112,40', C.yellow, 8),
});
const straw = stack(
  cel(ellipse(0, 22, 96, 20), '#F2CF7A'),
  cel('M-52,20Q-50,-44 0,-46T52,20z', '#F2CF7A', { inside: line('M-60,8H60', C.red, 14) }),
);
const rosette = stack(
  cel('M-14,18L-26,74L-4,62zM14,18L26,74L4,62z', '#B8243A'),
  cel(
    blob([
      [0, -22, 17],
      [20, -8, 17],
      [12, 16, 17],
      [-12, 16, 17],
      [-20, -8, 17],
    ]),
    '#E8303F',
  ),
  fill(ellipse(0, 0, 9), C.yellow),
);
const ball = stack(
  line('M-190,-36Q-90,20 0,0Q90,20 190,-36', '#3D2436', 15),
  line('M-190,-36Q-90,20 0,0Q90,20 190,-36', '#E8303F', 8),
  at(rosette, 0, 0, { scale: 1.1 }),
);
const doorway = stack(
  cel('M-104,-70H104V70Q80,92 52,70Q26,92 0,70Q-26,92 -52,70Q-80,92 -104,70z', '#C0283A', {
    inside: line('M-52,-80V74M0,-80V74M52,-80V74', '#97203A', 5),
  }),
);
const maize = stack(
  line('M0,-66V60', '#8A5A3C', 4),
  [-44, -16, 12, 40].flatMap((y, i) => [-13, 13].map((x) => prop('ear-of-corn', 38, { x, y, turn: x * 2 + i }))),
);
const hat = stack(cel(ellipse(0, 4, 26, 7), C.red), cel('M-14,4Q-14,-16 0,-17T14,4z', C.red));

export default pictures('f23699', {
  bg: scene(
    place('village', { time: 'evening', things: 'none' }),
    ...Array.from({ length: 34 }, (_, i) =>
      put(
        fill('M0,0Q-12,-12 0,-16Q12,-12 0,0z', i % 2 ? '#F7C53A' : '#E8A92C'),
        40 + ((i * 167) % 930),
        520 + ((i * 71) % 240),
        { turn: i * 47 },
      ),
    ),
  ),
  she: ginkgo('shy'),
  he: ginkgo('love'),
  aunt: guest('司仪大婶', {
    sex: 'f',
    hair: 'curly',
    outfit: 'qipao',
    mood: 'happy',
    holds: [undefined, prop('microphone', 54)],
  }),
  kid: guest('娃娃', { age: 'child', hair: 'tuft', outfit: 'flowered', mood: 'laugh' }),
  old: guest('大爷', { age: 'old', hair: 'bald', outfit: 'tang', wears: ['goatee'], mood: 'happy' }),
  27: gown,
  31: veil,
  21: stack(
    line('M-30,20L22,-12', '#3D2436', 9),
    line('M-30,20L22,-12', '#F2C14E', 4),
    prop('sunflower', 46, { x: 24, y: -14 }),
  ),
  28: suit,
  30: straw,
  29: rosette,
  22: ball,
  32: doorway,
  24: stack(
    cel(roundRect(-42, -42, 84, 84, 6), '#FFF0C8', { inside: fill(roundRect(-36, -36, 72, 72, 4), '#E8303F') }),
    at(words('囍', 58, { colour: '#FFE07A' }), 0, 0),
  ),
  20: maize,
  23: prop('jack-o-lantern', 72),
  25: bench({ width: 130 }),
  26: stack(
    basin(74, { colour: '#D9A066', rim: '#8A5A3C' }),
    [-18, 0, 18].map((x, i) => prop('candy', 32, { x, y: -22 - (i % 2) * 8 })),
  ),
  33: stack(
    cel(ellipse(-36, 34, 22), '#8A5A3C', { inside: line('M-60,34h50M-36,10v50', '#5A3A2C', 4) }),
    cel(roundRect(-70, 6, 140, 18, 6), '#C98A4E'),
    cel('M-48,4V-52Q0,-84 48,-52V4z', '#E8303F', { inside: fill('M-20,10V-34Q0,-48 20,-34V10z', '#97203A') }),
    cel('M-58,-50Q0,-92 58,-50L50,-42Q0,-72 -50,-42z', C.yellow),
  ),
  35: suona(86),
  child: stack(
    line('M0,0V-46', '#3D2436', 15),
    line('M0,0V-46', '#9A6B48', 8),
    cel('M0,-44C-46,-44 -44,-84 -12,-80Q-6,-66 0,-44z', '#A9DB6A'),
    cel('M0,-44C46,-44 44,-84 12,-80Q6,-66 0,-44z', '#A9DB6A'),
    at(hat, 0, -84),
  ),
  spring: stack(cel(roundRect(-170, -50, 340, 100, 16), '#FFF6E3'), at(words('第二年春天', 52), 0, 2)),
  banner: card.whole(
    '#7FB8E0',
    at(living(crown, { mood: 'shy', size: 0.46, limbs: false, at: 0.74 }), 0, 0),
    { scale: 1.15, y: 118 },
    [veil, 151, 56, { scale: 0.95 }],
  ),
});
