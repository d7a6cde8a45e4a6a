/** The first day of a small bookshop: it is full to the last corner, and nobody there is a stranger. */
import {
  at,
  buns,
  C,
  card,
  cel,
  fill,
  framed,
  ladle,
  line,
  nobody,
  type PersonOptions,
  pictures,
  pillow,
  portrait,
  prop,
  rollingPin,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const ROLES = [
  '教授',
  '外国游客',
  '路过的',
  '陌生人甲',
  '陌生人乙',
  '检查员',
  '大学生',
  '抢书的',
  '也抢书的',
  '睡着的',
  '打电话的',
  '看书的',
];
const role = (text: string) =>
  stack(cel(roundRect(-66, -17, 132, 34, 8), '#FFF6E3', { line: 4 }), at(words(text, 24, { width: 120 }), 0, 0));
const BOOKS = ['#E0654A', '#3F86D0', '#F2B33D', '#4E9A6A', '#9B78F0', '#E36AA0'];
const shelf = (y: number) =>
  stack(
    Array.from({ length: 30 }, (_, i) =>
      cel(roundRect(i * 34 - 506, y - 92 - ((i * 7) % 26), 28, 92 + ((i * 7) % 26), 3), BOOKS[(i * 5) % 6] ?? C.red, {
        line: 3.5,
      }),
    ),
    cel(roundRect(-510, y, 1020, 24, 3), '#9A6540', { line: 4.5 }),
  );
const wears = (...more: NonNullable<PersonOptions['wears']>): PersonOptions['wears'] => ['sunglasses', ...more];
const sameHat = ['cap', '#4E9A6A'] as const;

export default pictures('f24009', {
  wall: framed(
    stack(
      fill('M-510,-400H510V400H-510z', '#6E4636'),
      [-106, 66, 238, 400].map((y) => shelf(y)),
    ),
    -500,
    -400,
    1000,
    800,
  ),
  nobody: nobody('#FFFFFF', '#3D2436'),
  1: portrait({ hair: 'receding', outfit: 'suit', wears: wears('flour', 'moustache') }, rollingPin(80)),
  2: portrait({ hair: 'wavy', hairColour: 'blonde', outfit: 'flowered', wears: wears('hat') }, buns(1, 60)),
  3: portrait({ sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', wears: wears() }, prop('nest-with-eggs', 66)),
  4: portrait({ hair: 'crew', outfit: 'coat', colour: '#7A8FB5', wears: wears(sameHat, 'beard') }),
  5: portrait({ hair: 'short', skin: 'tan', outfit: 'coat', colour: '#C98A54', wears: wears(sameHat) }),
  6: portrait({ hair: 'bald', outfit: 'apron', colour: '#E0654A', weight: 0.8, wears: wears('goatee') }, ladle(80)),
  7: portrait({ sex: 'f', hair: 'curly', outfit: 'school', wears: wears('backpack') }, prop('backpack', 62)),
  8: portrait({ sex: 'f', hair: 'long', outfit: 'dress', colour: '#9B78F0', wears: wears('flower') }),
  9: portrait({ sex: 'f', hair: 'twin', outfit: 'dress', colour: '#35BDB2', wears: wears('flower') }),
  10: portrait(
    { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'vest', wears: wears('moustache'), mood: 'sleep' },
    pillow(90),
  ),
  11: portrait(
    { sex: 'f', hair: 'bob', hairColour: 'red', outfit: 'shirt', wears: wears(), mood: 'talk' },
    prop('banana', 64),
  ),
  12: portrait(
    {
      sex: 'f',
      hair: 'tail',
      hairColour: 'chestnut',
      outfit: 'flowered',
      wears: wears(['scarf', '#E8455E']),
      mood: 'smug',
    },
    prop('open-book', 66, { turn: 180 }),
  ),
  ...Object.fromEntries(ROLES.map((text, i) => [`clue${i + 1}`, role(text)])),
  closed: stack(
    line('M-70,-60L0,-130L70,-60', '#3D2436', 7),
    cel(roundRect(-140, -60, 280, 130, 14), '#E8B070', { line: 6 }),
    at(words('打烊了', 64), 0, 4),
  ),
  banner: card.row(
    '#6E4636',
    portrait({ hair: 'crew', outfit: 'coat', wears: wears(sameHat) }, prop('green-book', 66)),
    portrait(
      { sex: 'f', hair: 'tail', hairColour: 'chestnut', outfit: 'flowered', wears: wears() },
      prop('open-book', 66, { turn: 180 }),
    ),
    { place: 2, count: 3, y: 106 },
  ),
});
