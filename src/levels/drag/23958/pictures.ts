/** New Year's Eve at a round table: everybody has brought a dish and a question that may not be asked. */
import {
  at,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  head,
  LOOKS,
  line,
  type PersonOptions,
  pictures,
  portrait,
  prop,
  roundRect,
  stack,
  standIn,
  stillCat,
  words,
} from '../../../../kit/index.ts';

const numbers = Array.from({ length: 14 }, (_, i) => {
  const way = ((i * (360 / 14) - 90) * Math.PI) / 180;
  return at(
    stack(cel(ellipse(0, 0, 17), '#FFF6E3', { line: 3.5 }), words(String(i + 1), 19)),
    Math.cos(way) * 222,
    -2 + Math.sin(way) * 112,
  );
});
const table = framed(
  stack(
    fill('M-500,-400H500V400H-500z', '#B5483F'),
    line(Array.from({ length: 15 }, (_, i) => `M${i * 80 - 560},-400V400`).join(''), '#C45A4E', 12),
    cel(ellipse(0, 0, 256, 146), '#E8A765', { shift: [0, -12], line: 6 }),
    cel(ellipse(0, -6, 150, 78), '#F7E3BD', { line: 4 }),
    numbers,
    prop('pot-of-food', 96, { y: -8 }),
    prop('red-paper-lantern', 80, { x: -330, y: -214 }),
    prop('red-paper-lantern', 80, { x: 330, y: -214 }),
  ),
  -500,
  -400,
  1000,
  800,
);

type Kin = readonly [look: PersonOptions, dish?: Drawing];
const kin = (look: PersonOptions, dish?: Drawing): Kin => [look, dish];
const KIN: Record<number, Kin> = {
  1: kin({ ...LOOKS.yanLi, mood: 'smug' }, prop('bowl-with-spoon', 66)),
  2: kin({ sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'flowered', mood: 'doubt' }, prop('peanuts', 62)),
  3: kin({ hair: 'receding', outfit: 'coat', colour: '#7A8FB5', mood: 'shy' }, prop('ear', 54)),
  4: kin({ sex: 'f', hair: 'bob', outfit: 'qipao', wears: ['glasses'], mood: 'talk' }, prop('dumpling', 64)),

  6: kin({ sex: 'f', hair: 'bun', outfit: 'apron', colour: '#5CC94C', mood: 'laugh' }, prop('chopsticks', 64)),
  7: kin({ age: 'child', hair: 'spiky', outfit: 'hoodie', mood: 'love' }, prop('fork-and-knife', 60)),
  8: kin({ sex: 'f', hair: 'tail', outfit: 'coat', colour: '#E8455E', mood: 'smug' }, prop('fish', 66)),
  9: kin({ hair: 'long', outfit: 'checked', wears: ['goatee'], mood: 'calm' }, prop('guitar', 74)),
  10: kin({ age: 'old', hair: 'bald', outfit: 'tang', mood: 'sleep' }, prop('teacup-without-handle', 58)),
  11: kin({ sex: 'f', hair: 'wavy', outfit: 'coat', colour: '#9B78F0', mood: 'angry' }, prop('fish', 66)),
  12: kin(
    { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'suit', wears: ['bowTie', 'moustache'], mood: 'talk' },
    prop('microphone', 60),
  ),
  13: kin({
    sex: 'f',
    age: 'child',
    hair: 'twin',
    outfit: 'tang',
    colour: '#E0453A',
    wears: ['earmuffs'],
    mood: 'doubt',
  }),
  14: kin({ ...LOOKS.heManyi, mood: 'happy' }, prop('grapes', 62)),
};
const seated = (id: number, more: PersonOptions = {}) => {
  const [look, dish] = KIN[id] ?? [{}];
  return portrait({ ...look, ...more }, dish);
};
const chair = stack(
  line('M-26,-30V40M26,-30V40', '#3D2436', 12),
  line('M-26,-30V40M26,-30V40', '#8A3A2E', 5),
  cel(roundRect(-34, -44, 68, 30, 10), '#D9963E', { line: 4 }),
  cel(roundRect(-36, 8, 72, 20, 8), '#F2C14E', { line: 4 }),
);
/** By seven o'clock everybody has moved to the children. */
const party = framed(
  stack(
    fill('M-400,-270H400V270H-400z', '#B5483F'),
    line(Array.from({ length: 11 }, (_, i) => `M${i * 80 - 400},-270V270`).join(''), '#C45A4E', 12),
    cel(ellipse(0, -236, 250, 62), '#E8A765', { line: 5 }),
    at(words('（空的）', 30, { colour: '#8A5230' }), 0, -216),
    [2, 3, 14, 1, 4, 6, 8].map((id, i) => at(seated(id, { mood: 'laugh' }), i * 102 - 306, -78, { scale: 0.8 })),
    [11, 10, 7, 13, 9, 12].map((id, i) =>
      at(seated(id, { mood: i % 2 ? 'happy' : 'laugh' }), i * 118 - 295, 52, { scale: 0.86 }),
    ),
    cel(ellipse(0, 176, 270, 78), '#FFCB3D', { line: 6 }),
    prop('pot-of-food', 100, { y: 140 }),
    [-170, 150].map((x) => prop('fish', 76, { x, y: 164 })),
    prop('dumpling', 60, { x: -92, y: 196 }),
    prop('grapes', 60, { x: 84, y: 196 }),
    at(stillCat('sit', { mood: 'smug' }), -222, 250, { scale: 0.5 }),
  ),
  -400,
  -270,
  800,
  540,
);

export default pictures('f23958', {
  wall: table,
  ...Object.fromEntries(Object.keys(KIN).map((id) => [id, seated(Number(id))])),
  5: standIn(stillCat('sit', { mood: 'smug' })),
  ...Object.fromEntries(Array.from({ length: 14 }, (_, i) => [`back${i + 1}`, chair])),
  party,
  wedding: stack(
    cel(
      'M-170,-84H170Q190,-84 190,-60V50Q190,74 166,74H-20L-60,124L-58,74H-166Q-190,74 -190,50V-60Q-190,-84 -170,-84z',
      '#FFFFFF',
      { line: 6 },
    ),
    words('啥时候结婚？', 56, { colour: '#E0453A' }),
  ),
  banner: card.whole(
    '#B5483F',
    head({ sex: 'f', hair: 'curly', hairColour: 'red', mood: 'shock' }),
    { x: 112, y: 92, scale: 1.25 },
    [prop('dumpling', 92), 112, 142, { turn: -8 }],
    [stack(cel('M-46,-32H46V22H-14L-36,42L-30,22H-46z', '#FFFFFF'), at(words('工…', 36), 0, -6)), 242, 62],
  ),
});
