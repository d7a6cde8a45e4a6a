/** A country kitchen on the last day of the year, seen through the gap of a bedroom door; the seaside is on our side of it. */

import {
  at,
  C,
  card,
  cat,
  cel,
  electricFan,
  ellipse,
  fill,
  framed,
  head,
  INK,
  line,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  rays,
  rival,
  roundRect,
  scene,
  stack,
  swimRing,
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

/** The edge of a quilt that is a sea. */
const WAVE = (y: number, up = 0) =>
  path`M-60,${y}Q10,${y - 62 + up} 80,${y - 8}T220,${y - 8}T360,${y - 8}T500,${y - 8}T640,${y - 8}T780,${y - 8}T920,${y - 8}T1060,${y}`;
/** A lamp is the sun, a fan the wind, and a quilt the sea. */
const seaView = ownScreen(
  fill('M0,0h1000v1750h-1000z', '#FFE3B8'),
  fill(Array.from({ length: 14 }, (_, i) => path`M${i * 76},0h26v1160h-26z`).join(''), '#FBD7A2'),
  // Through the open door one sees into the kitchen.
  cel(roundRect(140, 560, 272, 560, 6), '#8A5A36'),
  fill('M156,576H396V1120H156z', '#F4E9DC'),
  fill('M156,930H396V1120H156z', '#B8765A'),
  cel('M180,576H372V640H180z', '#D9453A', { inside: at(words('年年有余', 34, { colour: '#FFE38A' }), 276, 608) }),
  at(
    stack(rays(200), cel('M-92,40Q-84,-62 0,-64Q84,-62 92,40Q0,70 -92,40z', '#FFD43B'), line('M0,-66V-260', INK, 7)),
    640,
    640,
  ),
  cel(roundRect(424, 842, 470, 300, 34), '#B5723F', { inside: line(roundRect(450, 868, 418, 260, 22), '#96592E', 7) }),
  fill('M0,1120H1000V1750H0z', '#E9C78C'),
);
const waves = stack(
  cel(`${WAVE(1150)}V1760H-60z`, '#7FC4F0', { line: 5 }),
  fill(`${WAVE(1206, 20)}V1760H-60z`, '#5FA8E0'),
  line(WAVE(1206, 20), '#FFFFFF', 12),
  fill(`${WAVE(1284, 10)}V1760H-60z`, '#4A90D0'),
  line(WAVE(1284, 10), '#FFFFFF', 10),
  // It is patched, as seas are not.
  [
    [214, 1262, '#FF9AB5'],
    [820, 1246, '#FFD75E'],
    [560, 1318, '#9AD08A'],
  ].map(([x, y, colour]) =>
    stack(
      cel(roundRect(Number(x) - 38, Number(y) - 32, 76, 64, 6), String(colour), { line: 4 }),
      line(roundRect(Number(x) - 28, Number(y) - 22, 56, 44, 4), '#FFFFFF', 4, { dash: '9 8' }),
    ),
  ),
);
/** The cat is a gull, with a beak of paper. */
const gullCat = cat('sit', { mood: 'doubt', look: -1 });
const beak = cel('M-20,-12L34,0L-20,12z', '#FF9B2E', { line: 4, inside: line('M-20,0H30', '#C86A1A', 4) });
const smoke = line('M-20,-56q-12,-14 0,-28t0,-26M18,-56q-12,-14 0,-28t0,-26', '#6E6478', 10);
/** Ours is the dark side of the door, and not a bad one. */
const side = (way: string, edge: string) =>
  framed(at(stack(fill(way, '#2B1B3A'), line(edge, '#8A5A36', 16)), -500, -390), -500, -390, 1000, 780);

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
  // Mum's note hangs where one looks for everything.
  wall: stack(
    cel(roundRect(-136, -84, 272, 390, 18), '#E4ECF6', { inside: line('M-140,84H140', '#9FB0CC', 7) }),
    cel(roundRect(-128, -26, 12, 70, 5), '#9FB0CC', { line: 3.5 }),
    cel(roundRect(-108, -62, 224, 124, 4), '#FFF6C8'),
    cel(ellipse(4, -62, 12), C.red, { line: 3.5 }),
  ),
  ...Object.fromEntries(LISTS.map((lines, i) => [`list${i + 1}`, list(lines)])),
  table: table({ width: 230, height: 96, cloth: '#E8605A' }),
  doorLeft: side('M-300,-10H212V790H-300z', 'M212,-10V790'),
  doorRight: side('M792,-10H1300V790H792z', 'M792,-10V790'),
  sunHat: prop('womans-hat', 190),
  drink: prop('cup-with-straw', 140),
  quilt: framed(
    at(stack(cel(`${WAVE(60)}V260H-60z`, '#5FA8E0'), line(WAVE(84, 10), '#FFFFFF', 9)), -500, -130),
    -500,
    -130,
    1000,
    260,
  ),
  sea: seaView,
  waves,
  nan2: rival('二宝', {
    ...BROTHER,
    mood: 'shock',
    pose: 'hold',
    holds: [undefined, stack(smoke, prop('pot-of-food', 104))],
  }),
  nv2: rival('大宝', {
    ...SISTER,
    mood: 'shock',
    wears: ['chef'],
    armsDo: ['hold', 'up'],
    holds: [undefined, stack(at(smoke, 0, 6), prop('poultry-leg', 90))],
  }),
  ma: rival('妈', {
    ...MUM,
    wears: ['sunglasses', ['sunhat', '#FFD75E']],
    mood: 'happy',
    armsDo: [{ to: [-118, 268] }, 'hips'],
    holds: [BOWL, undefined],
  }),
  ba: rival('爸', {
    ...DAD,
    mood: 'laugh',
    armsDo: [{ to: [-112, 300] }, 'up'],
    holds: [BOWL, prop('chopsticks', 90)],
  }),
  ring: swimRing('front'),
  gullCat,
  beak,
  wind: stack(electricFan(200), line('M-96,-60q-30,-12 -56,0t-50,0M-100,-20q-30,-12 -56,0t-50,0', '#FFFFFF', 9)),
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
  banner: card.plain(
    card.ground('plain', '#FFE3B8'),
    [head({ ...DAD, mood: 'laugh' }), 84, 92, { scale: 0.84 }],
    [head({ ...MUM, wears: ['sunglasses', ['sunhat', '#FFD75E']], mood: 'happy' }), 226, 100, { scale: 0.8 }],
    [stack(cel(`${WAVE(0)}V260H-60z`, '#5FA8E0'), line(WAVE(30, 10), '#FFFFFF', 10)), 0, 156],
    [BOWL, 154, 140],
  ),
});
