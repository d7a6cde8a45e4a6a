/** The roof of the weather station at midnight: half of it snow, half of it rain. */
import {
  cel,
  ellipse,
  fill,
  gradient,
  head,
  line,
  onFeet,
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
const roof = ownScene(
  fill('M0,0h500v780h-500z', gradient(['#2B3566', '#8FA3CF'])),
  fill('M500,0h500v780h-500z', gradient(['#3A5A6E', '#A8CFB8'])),
  fill(Array.from({ length: 46 }, (_, i) => ellipse((i * 71) % 490, (i * 113) % 600, 5 + (i % 4))).join(''), '#FFFFFF'),
  line(
    Array.from({ length: 34 }, (_, i) => `M${520 + ((i * 97) % 470)},${(i * 61) % 560}l-10,30`).join(''),
    '#D6F0F8',
    5,
  ),
  cel('M-20,600H500V800H-20z', '#F4F8FF', { shade: '#CBD8EE' }),
  cel('M500,600H1020V800H500z', '#9FB88A', {
    inside: fill(ellipse(640, 700, 70, 14) + ellipse(880, 740, 80, 15), '#BFE0EE'),
  }),
  line('M500,600V150M440,220H560M500,150l0,-40', '#3D2436', 10),
  prop('compass', 84, { x: 500, y: 120 }),
  prop('snowman', 120, { x: 90, y: 560 }),
  prop('seedling', 90, { x: 900, y: 560 }),
);

export default pictures('f23686', {
  bg: roof,
  panguan: rival('值班员', { ...KEEPER, mood: 'doubt', pose: 'hold' }),
  laotou: rival('冬大爷', {
    ...WINTER,
    mood: 'doubt',
    pose: 'hold',
    look: 1,
    holds: [undefined, cel(ellipse(-8, 0, 46), '#FFFFFF', { shade: '#CBD8EE' })],
  }),
  nv: rival('小春', {
    ...SPRING,
    mood: 'happy',
    pose: 'hold',
    look: -1,
    holds: [prop('cherry-blossom', 70), undefined],
  }),
  tulip: onFeet(prop('tulip', 62)),
  daisy: onFeet(prop('blossom', 46)),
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
