/** A stall by the underground at midnight: four guests and a dog, none of whom calls food by its name. */
import {
  at,
  C,
  card,
  cel,
  centred,
  type Drawing,
  fill,
  framed,
  INK,
  line,
  live,
  onFeet,
  pictures,
  place,
  prop,
  rig,
  rigOf,
  roundRect,
  scene,
  stack,
  tofu,
  words,
} from '../../../../kit/index.ts';

const MOVES_ = {
  animation: 'idle',
  animation2: 'talk',
  animation3: 'give',
  animation4: 'win',
  animation5: 'sad',
} as const;
const FOOD: Record<number, Drawing> = {
  2: centred(tofu(70)),
  3: prop('bone', 84),
  4: prop('rice-cake', 84),
  5: prop('hot-pepper', 80),
  6: prop('broccoli', 80),
  7: prop('ear-of-corn', 84),
  8: prop('brown-mushroom', 78),
  9: prop('poultry-leg', 84),
  11: prop('potato', 80),
  12: prop('eggplant', 84),
  13: prop('garlic', 80),
  44: prop('egg', 74),
  49: prop('bread', 78),
  59: prop('hot-dog', 84),
};
const counter = framed(
  stack(
    cel(roundRect(-400, -160, 800, 380, 10), '#B5653F', { inside: fill('M-410,-160H410V-104H-410z', '#D9895A') }),
    [0, 1].flatMap((row) =>
      [0, 1, 2, 3, 4, 5, 6].map((i) =>
        cel(roundRect((i - 3) * 103 - 47, -40 + row * 120, 94, 108, 12), '#E9EEF8', { line: 4, shift: [0, 8] }),
      ),
    ),
  ),
  -410,
  -170,
  820,
  400,
);

export default pictures('f23587', {
  bg: scene(
    place('stalls.food', {
      size: 'full',
      time: 'night',
      without: ['counter', 'steamers', 'pot', 'stool1', 'stool2', 'stool3', 'tableLeft', 'tableRight'],
    }),
  ),
  nan: rig({ hair: 'fringe', outfit: 'shirt', wears: ['glasses'], mood: 'sick' }, MOVES_),
  jianshen: rig({ hair: 'crew', outfit: 'sport', strong: true, skin: 'tan', wears: [['headband', C.red]] }, MOVES_),
  zhuixing: rig({ sex: 'f', hair: 'twin', outfit: 'hoodie', colour: C.purple, legs: '#D9A83A', mood: 'love' }, MOVES_),
  pan: rig({ hair: 'receding', outfit: 'worker', weight: 0.8, wears: [['neckTowel', '#FFFFFF']] }, MOVES_),
  gou: rigOf(onFeet(prop('dog', 210)), {
    animation: 'breathe',
    animation2: 'bounce',
    animation3: 'bounce',
    animation4: 'bounce',
    animation5: 'shake',
  }),
  xuKe: live('xuKe', { outfit: 'apron', colour: C.red, mood: 'happy', pose: 'hips', look: 1 }),
  counter,
  bowl: stack(
    cel('M-132,-6H132Q110,66 60,72H-60Q-110,66 -132,-6z', '#F7F9FF', { inside: line('M-140,18H140', C.blue, 8) }),
  ),
  ...FOOD,
  wallet: prop('purse', 84, { turn: -12 }),
  sauce: stack(
    cel('M-74,0Q-84,-34 -30,-36Q20,-52 56,-28Q92,-6 62,22Q10,46 -42,32Q-80,26 -74,0z', '#5A2F1E', { line: 0 }),
    at(prop('hot-dog', 54), -26, -4),
    at(prop('bone', 50), 32, 0),
  ),
  bag: stack(
    cel('M-52,-46H52L60,62H-60z', '#E8C79A', { inside: line('M-60,-18H60', '#C99A62', 5) }),
    line('M-24,-46Q-24,-82 0,-82Q24,-82 24,-46', INK, 12),
    line('M-24,-46Q-24,-82 0,-82Q24,-82 24,-46', '#C99A62', 5),
    at(words('趁热', 34, { colour: '#7A4632' }), 0, 20),
  ),
  pack: stack(
    cel(roundRect(-62, -44, 124, 88, 20), C.green),
    at(words('打包', 42, { colour: '#FFFFFF', line: 5 }), 0, 0),
  ),
  yanwu: rigOf(prop('dashing-away', 150), { dd: 'pop' }),
  banner: card.plain(
    card.ground('night', '#3A2F78'),
    [onFeet(prop('dog', 128)), 106, 160],
    [
      stack(
        cel(roundRect(-52, -66, 104, 132, 6), '#FFF6E3'),
        at(words('菜单', 30, { colour: C.red }), 0, -40),
        prop('hot-dog', 44, { y: -4 }),
        prop('bone', 44, { y: 38 }),
      ),
      216,
      90,
      { turn: 8 },
    ],
  ),
});
