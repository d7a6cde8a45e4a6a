/** A country kitchen on the last day of the year, seen through the gap of a bedroom door; the seaside is on our side of it. */

import {
  at,
  cel,
  ellipse,
  fill,
  head,
  line,
  note,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  put,
  rays,
  rival,
  roundRect,
  scene,
  stack,
  table,
  words,
} from '../../../../kit/index.ts';

const SISTER: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'hoodie', colour: '#E8605A' };
const BROTHER: PersonOptions = { hair: 'spiky', outfit: 'hoodie', colour: '#5FA8D3' };
const pan = prop('cooking', 120);

/** One after each round that the two cook together. */
const DISHES = [
  'steaming-bowl',
  'leafy-green',
  'pot-of-food',
  'poultry-leg',
  'dumpling',
  'cooked-rice',
  'shallow-pan-of-food',
  'cut-of-meat',
  'shrimp',
];

const MUM: PersonOptions = {
  sex: 'f',
  hair: 'curly',
  hairColour: 'brown',
  outfit: 'dress',
  colour: '#FFB54A',
  wears: ['sunglasses'],
};
const DAD: PersonOptions = { hair: 'receding', outfit: 'tee', colour: '#6FC9B0', wears: ['sunglasses'] };
const BOWL = prop('bowl-with-spoon', 84);

/** What is where, and where that is; the second line leads astray. */
const LISTS = [
  ['盐在茶叶罐', '茶叶在糖罐'],
  ['针线在曲奇盒', '曲奇在工具箱'],
  ['胡椒在牙签筒', '牙签在药箱'],
  ['蒜在花盆', '花在鱼缸'],
  ['锅在洗衣机', '衣裳在烤箱'],
  ['胶水在蜂蜜瓶', '蜂蜜在洗手液'],
  ['蜡烛在筷子筒', '筷子在伞桶'],
  ['红包在棉鞋', '棉鞋在冰箱'],
  ['爸妈在海边', '海边在卧室'],
];
const list = ([first = '', second = '']: readonly string[]) =>
  stack(at(words(first, 33, { colour: '#3D2436' }), 0, -22), at(words(second, 33, { colour: '#3D2436' }), 0, 24));

/** A lamp is the sun, a fan the wind, and a quilt the sea. */
const seaView = ownScreen(
  fill('M0,0h1000v1750h-1000z', '#F7D9B0'),
  fill(Array.from({ length: 12 }, (_, i) => `M${i * 90},0h30v1060h-30z`).join(''), '#F2CC9C'),
  cel('M-20,1040H1020V1770H-20z', '#C98A5A'),
  cel(roundRect(170, 560, 300, 490, 8), '#FFF0C8', {
    shift: [0, 0],
    inside: fill('M170,900H470V1050H170z', '#B8765A'),
  }),
  line('M170,1050V560H470V1050', '#8A5A36', 18),
  put(stack(rays(190), cel(ellipse(0, 0, 84), '#FFD43B'), line('M0,-84V-230', '#3D2436', 7)), 690, 640),
  put(prop('cat', 120), 800, 905),
  put(stack(cel(roundRect(-70, 0, 140, 160, 8), '#B8763A'), line('M-70,50H70', '#8A5A36', 6)), 800, 960),
);
const waves = stack(
  cel('M-560,-40Q-480,-96 -400,-44T-240,-44T-80,-44T80,-44T240,-44T400,-44T560,-44V420H-560z', '#5FA8E0', {
    inside: stack(
      line('M-560,30Q-480,-16 -400,26T-240,26T-80,26T80,26T240,26T400,26T560,26', '#BFE6F8', 12),
      fill(Array.from({ length: 14 }, (_, i) => ellipse(-480 + i * 74, 80 + (i % 2) * 30, 9)).join(''), '#FFFFFF'),
    ),
  }),
  prop('ring-buoy', 110, { x: -270, y: -40 }),
  prop('tropical-fish', 74, { x: 270, y: -26 }),
);

export default pictures('f23721', {
  bg: scene(place('countryHall.warm', { festive: true, weather: 'snow', without: ['window'] })),
  nan: rival(
    '二宝',
    { ...BROTHER, look: 1 },
    {
      whole: [
        { mood: 'doubt', pose: 'hold', holds: [undefined, prop('kitchen-knife', 70)] },
        'think doubt',
        'salute happy',
        'ears shock',
      ],
    },
  ),
  nv: rival(
    '大宝',
    { ...SISTER, look: -1, wears: ['chef'] },
    {
      whole: [
        { pose: 'give', mood: 'angry', holds: [undefined, prop('fish', 84)] },
        'hips doubt',
        { pose: 'give', mood: 'doubt', holds: [undefined, prop('spoon', 76)] },
        'shrug sad',
        { pose: 'hold', mood: 'shock', holds: [undefined, pan] },
      ],
    },
  ),
  wall: stack(
    cel(roundRect(-118, -62, 236, 124, 4), '#FFF6C8'),
    fill(roundRect(-34, -76, 68, 24, 3), '#FF9AB0', { opacity: 0.85 }),
  ),
  ...Object.fromEntries(LISTS.map((lines, i) => [`list${i + 1}`, list(lines)])),
  table: table({ width: 230, height: 96, cloth: '#E8605A' }),
  door: ownScene(
    fill('M-10,-10H196V790H-10zM806,-10H1010V790H806z', '#2B1B3A'),
    line('M196,-10V790M806,-10V790', '#8A5A36', 14),
    at(prop('womans-hat', 150), 300, 772),
    at(prop('cup-with-straw', 110), 716, 766),
  ),
  sea: seaView,
  waves,
  nan2: rival('二宝', { ...BROTHER, mood: 'shock', pose: 'hold', holds: [undefined, prop('pot-of-food', 96)] }),
  nv2: rival('大宝', {
    ...SISTER,
    mood: 'shock',
    pose: 'hold',
    wears: ['chef'],
    holds: [undefined, prop('poultry-leg', 84)],
  }),
  ma: rival('妈', { ...MUM, mood: 'happy', pose: 'give', holds: [undefined, BOWL] }),
  ba: rival('爸', { ...DAD, mood: 'happy', pose: 'hold', holds: [undefined, BOWL] }),
  burnt: onFeet(
    stack(
      cel(ellipse(0, 10, 32, 13), '#FFFFFF'),
      cel('M-24,8Q-26,-20 0,-20Q26,-20 24,8z', '#4A3A4A'),
      line('M-10,-30q-8,-12 0,-24M10,-30q8,-12 0,-24', '#8A7F92', 6),
    ),
  ),
  ...Object.fromEntries(DISHES.map((dish, i) => [`dish${i + 1}`, onFeet(prop(dish, 62))])),
  pan,
  head1: head(BROTHER),
  head2: head(SISTER),
  banner: poster(
    '#D9453A',
    'dots',
    [note(['爸妈', '去海边了'], { width: 120, height: 96, turn: -6 }), 92, 92],
    [pan, 218, 92],
  ),
});
