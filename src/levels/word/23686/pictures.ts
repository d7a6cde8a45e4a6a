/** The roof of the weather station at midnight: half of it snow, half of it rain. */

import {
  cel,
  ellipse,
  fill,
  gradient,
  head,
  line,
  ownScene,
  type PersonOptions,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

const WINTER: PersonOptions = {
  age: 'old',
  hair: 'curly',
  hairColour: 'white',
  outfit: 'coat',
  colour: '#7FA8D9',
  wears: ['beard', ['beanie', '#E8F2FF']],
};
const SPRING: PersonOptions = {
  sex: 'f',
  age: 'child',
  hair: 'twin',
  hairColour: 'chestnut',
  outfit: 'dress',
  colour: '#FF9AB0',
  wears: ['flower'],
};
const KEEPER: PersonOptions = { hair: 'fringe', outfit: 'police', wears: ['glasses'] };
/** All of it belongs to the winter; spring comes over it from the right, behind a weather pole. */
const winter = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#2B3566', '#8FA3CF'])),
  fill(Array.from({ length: 90 }, (_, i) => ellipse((i * 71) % 990, (i * 113) % 600, 5 + (i % 4))).join(''), '#FFFFFF'),
  cel('M-20,600H1020V800H-20z', '#F4F8FF', { shade: '#CBD8EE' }),
);
const spring = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#5FB4D9', '#D6F2C9'])),
  line(
    Array.from({ length: 40 }, (_, i) => `M${20 + ((i * 97) % 970)},${(i * 61) % 560}l-10,30`).join(''),
    '#FFFFFF',
    5,
  ),
  cel('M0,600H1020V800H0z', '#9FCB7A', {
    inside: fill(ellipse(180, 700, 70, 14) + ellipse(420, 740, 80, 15) + ellipse(700, 690, 70, 14), '#BFE0EE'),
  }),
  [90, 210, 330, 450, 570, 690, 810].map((x, i) =>
    prop(['seedling', 'tulip', 'herb', 'blossom'][i % 4] ?? 'herb', 70, { x, y: 574 + (i % 2) * 16 }),
  ),
  line('M12,780V150M-30,220H60', '#3D2436', 12),
  prop('compass', 84, { x: 46, y: 140 }),
);

export default pictures('f23686', {
  bg: winter,
  spring,
  panguan: rival('值班员', { ...KEEPER, mood: 'doubt', pose: 'hold' }),
  laotou: rival(
    '冬大爷',
    { ...WINTER, pose: 'hold', look: 1, holds: [undefined, cel(ellipse(-8, 0, 46), '#FFFFFF', { shade: '#CBD8EE' })] },
    { head: ['doubt', 'calm', 'shy', 'sad'] },
  ),
  nv: rival('小春', {
    ...SPRING,
    mood: 'happy',
    pose: 'hold',
    look: -1,
    holds: [prop('cherry-blossom', 70), undefined],
  }),
  sign1: prop('lady-beetle', 48, { turn: -30 }),
  sign2: stack(cel(ellipse(0, 22, 70, 22), '#8FD0F2', { line: 5 }), prop('duck', 76, { y: -10 })),
  sign3: stack(prop('snowman', 120), prop('luggage', 56, { x: 56, y: 30 })),
  sign4: prop('bird', 56),
  sign5: stack(
    prop('bear', 84),
    prop('toothbrush', 50, { x: 40, y: 12 }),
    cel('M-66,62Q-60,18 0,24Q60,18 66,62z', '#F4F8FF', { shade: '#CBD8EE' }),
  ),
  sign6: prop('kite', 92),
  sign7: prop('tulip', 64),
  sign8: stack(
    cel('M-40,-6V34H40V-6z', '#A9744A', { line: 5 }),
    cel(ellipse(0, -8, 40, 14), '#E3B988', { line: 5, inside: line(ellipse(0, -8, 20, 7), '#B8865A', 4) }),
    prop('seedling', 54, { y: -40 }),
  ),
  sign9: stack(prop('key', 64), prop('seedling', 46, { x: 14, y: -34 })),
  stamp: stack(cel(roundRect(-12, -60, 24, 50, 8), '#B8763A'), cel(roundRect(-40, -14, 80, 30, 6), '#E0342A')),
  buds: stack(
    prop('tulip', 76, { x: -56 }),
    prop('blossom', 64, { x: 4, y: 14 }),
    prop('tulip', 70, { x: 60, y: -4, flip: true }),
  ),
  head1: head(WINTER),
  head2: head(SPRING),
  banner: poster(
    '#7FA8D9',
    'night',
    [head(WINTER), 120, 88, { scale: 1.1 }],
    [cel(ellipse(0, 0, 54), '#FFFFFF', { shade: '#CBD8EE' }), 128, 172],
    [prop('tulip', 90), 248, 110],
  ),
});
