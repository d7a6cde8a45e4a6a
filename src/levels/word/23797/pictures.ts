/** The reception on the first day after the holidays, one fridge for eight home towns. */

import {
  at,
  cel,
  type Drawing,
  head,
  line,
  type PersonOptions,
  path,
  pictures,
  place,
  poster,
  prop,
  rival,
  STATES,
  scene,
  stack,
  table,
  words,
} from '../../../../kit/index.ts';

const HOST: PersonOptions = { sex: 'f', hair: 'fringe', hairColour: 'pink', outfit: 'suit', colour: '#5FA8A0' };
const region = (name: string) =>
  stack(cel(path`M-110,-30H90L120,0L90,30H-110z`, '#3FA7D6'), at(words(name, 38, { colour: '#FFFFFF' }), -6, 1));
const REGIONS = ['成都', '广州', '哈尔滨', '苏州', '济南', '三亚', '伊犁', '隔壁公司'];
const leek = stack(
  line('M0,60V-60', '#3D2436', 24),
  line('M0,60V10', '#FFFFFF', 15),
  line('M0,10V-60', '#7FC95A', 15),
  line('M0,-50L-30,-130M0,-50L4,-150M0,-50L34,-126', '#3D2436', 18),
  line('M0,-50L-30,-130M0,-50L4,-150M0,-50L34,-126', '#4FA84A', 10),
);
/** What stays on the table once it has been praised; the last guest brings chopsticks. */
const GOODS = [
  prop('hot-pepper', 70),
  prop('pot-of-food', 84),
  prop('pear', 66),
  prop('honey-pot', 66),
  at(leek, 0, 0, { scale: 0.5, turn: 70 }),
  prop('coconut', 70),
  prop('flatbread', 78),
  prop('chopsticks', 84),
];
const has2 = (thing: Drawing) => ({ pose: 'hold', holds: [thing, undefined] }) as const;

export default pictures('f23797', {
  bg: scene(place('officeFloor.lobby', { without: ['sign'] })),
  ...Object.fromEntries(REGIONS.map((name, i) => [`r${i + 1}`, region(name)])),
  girl: rival('苗甜', { ...HOST, look: 1 }, { whole: ['hold happy', 'hot', 'hold love', 'cold', 'hold cry'] }),
  role1: rival('成都', {
    sex: 'f',
    hair: 'bun',
    outfit: 'dress',
    colour: '#E8453A',
    mood: 'wink',
    ...has2(prop('hot-pepper', 84)),
  }),
  role2: rival('广州', {
    hair: 'receding',
    outfit: 'tee',
    colour: '#FFD43B',
    mood: 'calm',
    ...has2(prop('pot-of-food', 100)),
  }),
  role3: rival('哈尔滨', {
    hair: 'crew',
    outfit: 'coat',
    colour: '#5A7FB0',
    wears: [['beanie', '#D9453A']],
    mood: 'laugh',
    ...has2(prop('pear', 80)),
  }),
  role4: rival('苏州', {
    sex: 'f',
    hair: 'long',
    outfit: 'robe',
    colour: '#A8D8C0',
    mood: 'shy',
    ...has2(prop('honey-pot', 84)),
  }),
  role5: rival('济南', { strong: true, hair: 'short', outfit: 'vest', colour: '#7FB069', mood: 'smug', ...has2(leek) }),
  role6: rival('三亚', {
    skin: 'tan',
    hair: 'spiky',
    outfit: 'tee',
    colour: '#FF8A5C',
    wears: ['sunglasses'],
    mood: 'happy',
    ...has2(prop('coconut', 92)),
  }),
  role7: rival('伊犁', {
    sex: 'f',
    hair: 'twin',
    hairColour: 'chestnut',
    outfit: 'dress',
    colour: '#9B78F0',
    mood: 'wink',
    ...has2(prop('flatbread', 96)),
  }),
  role8: rival('隔壁', { hair: 'fringe', outfit: 'hoodie', colour: '#B9AFC6', mood: 'shy', pose: 'hold' }),
  counter: table({ width: 270, height: 120, cloth: '#FFD9A0' }),
  ...Object.fromEntries(GOODS.map((thing, i) => [`g${i + 1}`, thing])),
  bolt: cel('M14,-80L-40,10H-4L-18,80L42,-20H6L34,-80z', '#FFD43B'),
  banner: poster(
    '#FFB54A',
    'rays',
    [head({ ...HOST, ...STATES.hot }), 110, 104, { scale: 1.08 }],
    [prop('hot-pepper', 120), 226, 92, { turn: -16 }],
  ),
});
