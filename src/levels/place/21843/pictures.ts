/** A stone bridge over a lake, around the feast of clear brightness: it is about to rain. */
import {
  at,
  C,
  card,
  cel,
  dressUp,
  ellipse,
  line,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  place,
  prop,
  roundRect,
  row,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const BAI: PersonOptions = { sex: 'f', hair: 'long', outfit: 'scholar', colour: '#E4E9F5', mood: 'calm' };
const QING: PersonOptions = { sex: 'f', hair: 'twin', outfit: 'scholar', colour: '#D3E8DC', mood: 'smug' };
const XIAN: PersonOptions = { hair: 'topknot', outfit: 'vest', mood: 'happy' };
const plate = (text: string) =>
  at(stack(cel(roundRect(-34, -15, 68, 30, 6), '#FFF6E3'), at(words(text, 22), 0, 1)), 0, -6);
const little = (look: PersonOptions) =>
  at(person({ ...look, age: 'toddler', mood: 'shy', shadow: false, pose: 'hold' }), 0, 0, { scale: 0.84 });
const crib = stack(
  at(person({ age: 'baby', outfit: 'onesie', colour: '#FFE3A8', mood: 'happy', shadow: false }), 0, -24, {
    scale: 0.84,
  }),
  cel('M-78,-54H78L66,6H-66z', '#D9974A', { inside: line('M-44,-60V10M-14,-60V10M16,-60V10M46,-60V10', '#A8682E', 6) }),
  line('M-74,10Q0,34 74,10', '#3D2436', 16),
  line('M-74,10Q0,34 74,10', '#D9974A', 8),
);
const bun_ = stack(
  cel(ellipse(0, -20, 30, 26), '#43304A'),
  line('M-44,-24L40,-12', '#3D2436', 9),
  line('M-44,-24L40,-12', C.yellow, 4),
);
const tote = stack(
  line('M-16,-22Q0,-52 16,-22', '#8A5A3C', 6),
  cel(roundRect(-27, -22, 54, 56, 5), '#FFF6E3'),
  at(words('环保', 22, { colour: C.green }), 0, 6),
);
const old_ = stack(prop('umbrella', 96, { y: -30 }), cel(ellipse(-16, -46, 8, 6), '#8FB8D0', { line: 3 }));
const deed = stack(
  cel(roundRect(-26, -34, 52, 68, 4), '#C8364A'),
  at(words('房产', 22, { colour: C.yellow }), 0, -10),
  cel(ellipse(8, 18, 9), C.yellow, { line: 3 }),
);
const purse = stack(
  cel('M-24,-10H24L28,28H-28z', '#8FBF9A'),
  cel(roundRect(-26, -20, 52, 14, 5), '#6E9F7A', { line: 4 }),
  prop('key', 26, { x: 26, y: 30 }),
  prop('old-key', 26, { x: 10, y: 38 }),
);
const shower = stack(
  Array.from({ length: 46 }, (_, i) =>
    line(path`M${-340 + ((i * 137) % 690)},${-300 + ((i * 89) % 580)}l-10,34`, '#BFE0F5', 5, { opacity: 0.8 }),
  ),
);

export default pictures('f21843', {
  bg: scene(place('waterside.bridge', { things: 'none', weather: 'fog' })),
  small1: little(QING),
  small2: little(BAI),
  small3: crib,
  name1: plate('青衣'),
  name2: plate('白衣'),
  name3: plate('恩人'),
  ...dressUp(
    'bai',
    '白衣',
    { ...BAI, beams: 'shy' },
    {
      30: { outfit: 'fairy', colour: '#FFFFFF', legs: '#F0F3FF' },
      31: ['feet', at(row([prop('flat-shoe', 40), prop('flat-shoe', 40)], 4), 0, 18)],
      32: ['hair', at(bun_, 0, -6)],
      33: ['leftHand', phone([], { height: 60 })],
      34: ['leftHand', at(tote, -26, 36)],
      35: ['rightHand', at(old_, 14, -22)],
    },
  ),
  ...dressUp('xian', '恩人', XIAN, {
    24: { outfit: 'scholar' },
    25: ['leftHand', prop('watch', 36, { y: -24 })],
    26: ['rightHand', cel('M-18,-16L20,-20L24,18L-12,22z', '#FFFFFF')],
    27: ['belly', deed],
    28: ['leftHand', at(prop('closed-umbrella', 96), -14, 20)],
  }),
  ...dressUp(
    'qing',
    '青衣',
    { ...QING, beams: 'laugh' },
    {
      38: { outfit: 'hanfu', colour: '#5CB8A0', legs: '#3F9A86' },
      39: ['towel', '#8FD0B8'],
      40: ['belly', prop('camera-with-flash', 56)],
      41: ['leftHand', prop('bowl-with-spoon', 60)],
      42: ['rightHand', at(purse, 0, 24)],
    },
  ),
  36: prop('sun-with-face', 84),
  37: prop('last-quarter-moon-face', 80),
  29: prop('baby-bottle', 72),
  glow: stack(prop('sparkles', 190), prop('dizzy', 90, { x: 50, y: 60 })),
  shower,
  banner: card.plain(
    '#8FC4C8',
    [crib, 222, 172, { scale: 0.9 }],
    [prop('umbrella', 170), 90, 76],
    [person({ ...BAI, outfit: 'fairy', mood: 'shy', shadow: false }), 84, 338, { scale: 0.8 }],
  ),
});
