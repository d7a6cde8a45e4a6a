/** The changing room of an old bath house: three men have lived half a day in one another's clothes. */
import {
  at,
  C,
  cage,
  card,
  cel,
  type Drawing,
  dressUp,
  type Garment,
  head,
  LOOKS,
  note,
  pictures,
  place,
  priceTag,
  prop,
  put,
  row,
  scene,
  slipper,
  stack,
  vapour,
  words,
} from '../../../../kit/index.ts';

type Set = readonly [hat: Garment, top: Garment, trousers: Garment, shoes: Garment, neck: Garment, hand: Garment];

const pair_ = (shoe: Drawing): Garment => ['feet', at(row([at(shoe, 0, 0, { flip: true }), shoe], 2), -27, 4)];
const tie = stack(
  cel('M-8,-4H8L5,10H-5z', C.red, { line: 3.5 }),
  cel('M-5,10H5L11,52L0,64L-11,52z', C.red, { line: 3.5 }),
);
const glitter = [
  [-30, 30],
  [-8, 50],
  [14, 24],
  [32, 46],
  [-20, 74],
  [22, 78],
].map(([x = 0, y = 0]) => prop('sparkle', 14, { x, y: y - 34, line: 0 }));
const cup = stack(prop('trophy', 62), at(priceTag('租'), 26, 4, { scale: 0.4 }));

const OFFICE: Set = [
  'hat',
  { outfit: 'suit', colour: '#3F4A7D', only: 'top' },
  { outfit: 'suit', legs: '#3F4A7D', only: 'legs' },
  pair_(prop('mans-shoe', 46)),
  ['neck', at(tie, 0, 6)],
  ['rightHand', at(prop('briefcase', 70), 0, 26)],
];
const OLD: Set = [
  ['bobble', '#35BDB2'],
  { outfit: 'winter', colour: '#8A9A5A', only: 'top' },
  { outfit: 'tee', legs: '#9A6B48', only: 'legs' },
  pair_(slipper(46, '#6A5A78')),
  ['scarf', '#5CC94C'],
  ['rightHand', at(cage(80, prop('bird', 34)), 0, 46)],
];
const SHINY: Set = [
  ['headband', '#FFFFFF'],
  { outfit: 'hoodie', colour: '#FF5DA8', only: 'top' },
  { outfit: 'tee', legs: '#F7F5FF', only: 'legs' },
  pair_(prop('running-shoe', 46)),
  'necklace',
  ['rightHand', at(cup, 0, -10)],
];
const numbered = (from: number, set: Set) =>
  Object.fromEntries(set.map((garment, i): [number, Garment] => [from + i, garment]));

export default pictures('f23455', {
  bg: scene(
    place('washroom.lockers', { things: 'furniture', without: ['scales'] }),
    put(vapour(220, 5), 300, 300),
    put(vapour(220, 5), 720, 280),
  ),
  ...dressUp(
    'boss',
    'boss',
    { outfit: 'vest', mood: 'doubt', beams: 'smug', look: 1 },
    numbered(38, OFFICE),
    numbered(38, OLD),
  ),
  ...dressUp('grandpa', 'grandpa', { outfit: 'vest', mood: 'shock' }, numbered(44, OLD), numbered(44, SHINY)),
  ...dressUp('hao', 'jiaHao', { outfit: 'vest', mood: 'smug', look: -1 }, numbered(50, SHINY), numbered(50, OFFICE)),
  51: stack(prop('ph:hoodie', 92, { tint: '#FF5DA8' }), glitter),
  slips: stack(
    Array.from({ length: 11 }, (_, i) =>
      at(
        note(['请假'], { width: 68, height: 50, turn: ((i * 47) % 60) - 30 }),
        ((i * 83) % 190) - 95,
        Math.abs(((i * 83) % 190) - 95) * 0.3 - (i % 3) * 22,
      ),
    ),
    at(words('准', 52, { colour: C.red, line: 6 }), 6, -20),
  ),
  banner: card.whole(
    '#8FC4D8',
    head({ ...LOOKS.boss, wears: ['moustache', ['bobble', '#35BDB2'], ['scarf', '#5CC94C']], mood: 'doubt' }),
    { scale: 1.15, x: 108, y: 112 },
    [cage(120, prop('bird', 48)), 234, 100],
  ),
});
