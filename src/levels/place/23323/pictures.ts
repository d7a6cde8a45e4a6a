/** The till on a sunny Sunday: what was wanted, and what came home. */
import {
  at,
  bottle,
  C,
  cel,
  ellipse,
  fill,
  guest,
  line,
  live,
  path,
  pictures,
  pillow,
  place,
  poster,
  prop,
  put,
  rollingPin,
  roundRect,
  scene,
  stack,
  tofu,
  words,
} from '../../../../kit/index.ts';

const list = (title: string, colour: string) =>
  stack(
    cel(roundRect(-90, -246, 180, 520, 12), '#FFFBEF', { inside: fill(roundRect(-90, -246, 180, 56, 0), colour) }),
    at(words(title, 30, { colour: '#FFFFFF' }), 0, -218),
    line('M-84,-102H84M-84,-12H84M-84,78H84M-84,168H84', '#E3D8C4', 4, { dash: '8 8' }),
  );
const noodles = stack(
  cel(roundRect(-12, -36, 24, 72, 6), '#FFE9A8', { inside: line('M-5,-40v80M3,-40v80', '#E8C46A', 3) }),
  cel(roundRect(-15, -8, 30, 18, 3), C.red, { line: 3 }),
);
const sack = (text: string, size: number, colour: string) =>
  stack(
    cel(path`M${-size * 0.36},${-size / 2}h${size * 0.72}l${size * 0.08},${size}h${-size * 0.88}z`, colour),
    at(words(text, size * 0.42), 0, 4),
  );
const mop = stack(
  line('M20,-40L-6,10', '#3D2436', 12),
  line('M20,-40L-6,10', '#C98A4E', 6),
  cel('M-22,4Q-6,-6 10,6L18,36H8L2,26L-4,38L-12,26L-20,38L-34,32z', '#F3EEF8'),
);
const bulbous = stack(prop('onion', 48, { y: 10 }), prop('seedling', 34, { y: -26 }));
const bat = cel('M-30,34L-36,28L10,-26Q26,-42 36,-32Q44,-20 28,-6z', '#D9974A');

export default pictures('f23323', {
  bg: scene(
    place('shop', { things: 'all' }),
    put(list('奶奶要的', C.teal), 248, 406),
    put(list('爷爷买的', C.orange), 754, 406),
  ),
  cashier: guest('收银员', { sex: 'f', hair: 'tail', outfit: 'apron', mood: 'doubt', look: 1 }),
  grandma: live('grandma', { pose: 'hips', mood: 'doubt', look: 1 }),
  grandpa: live('grandpa', { pose: 'shrug', mood: 'smug', look: -1 }),
  17: at(bottle('酱', { height: 76, colour: '#6B3F2A' }), 0, 0),
  12: prop('garlic', 58),
  11: prop('egg', 52),
  16: noodles,
  18: tofu(58),
  13: rollingPin(74),
  15: prop('potato', 58),
  14: sack('盐', 52, '#BFE8F8'),
  20: mop,
  19: prop('light-bulb', 62),
  8: prop('cup-with-straw', 66),
  6: bulbous,
  5: stack([-16, 14].map((x, i) => cel(ellipse(x, i * 12 - 4, 20), '#FFFFFF'))),
  10: prop('yarn', 62, { tint: '#F3EEF8' }),
  7: pillow(76),
  4: bat,
  9: stack(cel(ellipse(-12, 8, 26, 18), '#A9A3B8'), cel(ellipse(16, -4, 20, 15), '#C9C3D6')),
  2: stack(sack('', 68, '#F2C14E'), prop('paw-prints', 32, { y: 2 })),
  1: prop('poodle', 70),
  3: prop('pear', 62),
  banner: poster(
    '#F2A33A',
    'stripes',
    [stack(line('M0,-170V0', '#3D2436', 20), line('M0,-170V0', '#3FA7E0', 11)), 138, 74, { turn: 14 }],
    [
      stack(
        [-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => line(path`M${i * 9},0q${i * 9},34 ${i * 13},82`, '#3D2436', 23)),
        [-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => line(path`M${i * 9},0q${i * 9},34 ${i * 13},82`, '#FFF6E3', 14)),
        prop('dog-face', 92, { y: 34 }),
      ),
      134,
      76,
      { turn: 8 },
    ],
    [line('M26,120q-14,20 -4,40M44,112q-12,22 -4,44', '#FFF6E3', 6), 0, 0],
    [bottle('酱', { height: 104, colour: '#6B3F2A' }), 254, 112, { turn: 8 }],
  ),
});
