/** New Year's Eve at a round table: everybody has brought a dish and a question that may not be asked. */
import {
  at,
  card,
  cel,
  ellipse,
  fill,
  framed,
  head,
  LOOKS,
  line,
  nobody,
  pictures,
  portrait,
  prop,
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

export default pictures('f23958', {
  wall: table,
  nobody: nobody('#FFFFFF', '#5A2430'),
  1: portrait({ ...LOOKS.yanLi, mood: 'smug' }, prop('bowl-with-spoon', 66)),
  2: portrait({ sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'flowered', mood: 'doubt' }, prop('peanuts', 62)),
  3: portrait({ hair: 'receding', outfit: 'coat', colour: '#7A8FB5', mood: 'shy' }, prop('ear', 54)),
  4: portrait({ sex: 'f', hair: 'bob', outfit: 'qipao', wears: ['glasses'], mood: 'talk' }, prop('dumpling', 64)),
  5: standIn(stillCat('sit', { mood: 'smug' })),
  6: portrait({ sex: 'f', hair: 'bun', outfit: 'apron', colour: '#5CC94C', mood: 'laugh' }, prop('chopsticks', 64)),
  7: portrait({ age: 'child', hair: 'spiky', outfit: 'hoodie', mood: 'love' }, prop('fork-and-knife', 60)),
  8: portrait({ sex: 'f', hair: 'tail', outfit: 'coat', colour: '#E8455E', mood: 'smug' }, prop('fish', 66)),
  9: portrait({ hair: 'long', outfit: 'checked', wears: ['goatee'], mood: 'calm' }, prop('guitar', 74)),
  10: portrait({ age: 'old', hair: 'bald', outfit: 'tang', mood: 'sleep' }, prop('teacup-without-handle', 58)),
  11: portrait({ sex: 'f', hair: 'wavy', outfit: 'coat', colour: '#9B78F0', mood: 'angry' }, prop('fish', 66)),
  12: portrait(
    { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'suit', wears: ['bowTie', 'moustache'], mood: 'talk' },
    prop('microphone', 60),
  ),
  13: portrait({
    sex: 'f',
    age: 'child',
    hair: 'twin',
    outfit: 'tang',
    colour: '#E0453A',
    wears: ['earmuffs'],
    mood: 'doubt',
  }),
  14: portrait({ ...LOOKS.heManyi, mood: 'happy' }, prop('grapes', 62)),
  banner: card.whole(
    '#B5483F',
    head({ sex: 'f', hair: 'curly', hairColour: 'red', mood: 'shock' }),
    { x: 112, y: 92, scale: 1.25 },
    [prop('dumpling', 92), 112, 142, { turn: -8 }],
    [stack(cel('M-46,-32H46V22H-14L-36,42L-30,22H-46z', '#FFFFFF'), at(words('工…', 36), 0, -6)), 242, 62],
  ),
});
