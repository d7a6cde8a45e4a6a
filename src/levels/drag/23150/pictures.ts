/** Ten minutes before closing time in another world's office: everybody in the queue has worn a crown. */
import {
  at,
  card,
  cel,
  fill,
  framed,
  line,
  nobody,
  type PersonOptions,
  pictures,
  portrait,
  prop,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const YEARS: Record<number, string> = {
  19: '61年',
  6: '60年',
  14: '54年',
  25: '48年',
  3: '47年',
  9: '45年',
  4: '44年',
  17: '41年',
  10: '40年',
  21: '35年',
  16: '34年',
  11: '32年',
  22: '30年',
  18: '30年',
  23: '25年',
  5: '23年',
  7: '22年',
  13: '16年',
  20: '15年',
  24: '13年',
  12: '7年',
  8: '1个月',
  15: '27天',
};
const WINDOWS = [
  '60年以上',
  '50到60年',
  '46到48年',
  '42到45年',
  '40、41年',
  '34、35年',
  '30到32年',
  '20到25年',
  '13到16年',
  '7年以下',
];
const QING = [19, 6, 18, 24];
const SONG = [17, 10, 21, 23, 13];
const BEARDS = ['longBeard', 'beard', 'goatee', 'moustache', 'halfBeard'] as const;
const ROBES = ['#F2B33D', '#E0653A', '#C8342F', '#7E5AA8', '#3F7FA8', '#4E9A6A'];
const card1 = (text: string) =>
  stack(
    line('M-14,-34L0,-20L14,-34', '#E0453A', 5),
    cel(roundRect(-36, -20, 72, 42, 6), '#FFFFFF', { line: 4 }),
    at(words(text, 24, { colour: '#C8342F', width: 64 }), 0, 1),
  );
const emperor = (id: number) => {
  const young = [10, 12, 8, 15].includes(id);
  const hat: PersonOptions['wears'] =
    id === 20
      ? ['phoenixCrown']
      : QING.includes(id)
        ? ['bambooHat']
        : SONG.includes(id)
          ? ['officialHat']
          : id === 16
            ? ['furHat']
            : ['beadCrown'];
  return portrait(
    {
      sex: id === 20 ? 'f' : 'm',
      age: [3, 21, 19].includes(id) ? 'old' : 'adult',
      outfit: id === 20 ? 'qipao' : 'emperor',
      colour: ROBES[id % 6],
      wears: [...hat, ...(young || id === 20 ? [] : [BEARDS[id % 5] ?? 'beard'])],
      mood: (['calm', 'smug', 'doubt', 'shy', 'sleep', 'happy'] as const)[id % 6],
      weight: id % 3 ? 0.2 : 0.8,
    },
    card1(YEARS[id] ?? ''),
    { side: 74, x: 24, y: 46 },
  );
};
const counter = (i: number) => {
  const y = (i - 4.5) * 136;
  return stack(
    cel(roundRect(-366, y - 64, 732, 128, 10), i % 2 ? '#E6EEF7' : '#F6F9FC', { line: 4.5 }),
    fill(roundRect(-362, y + 46, 724, 15, 4), '#A9B8CE'),
    cel(roundRect(-358, y - 54, 138, 96, 8), '#3F6FA8', { line: 4 }),
    at(words(`${i + 1}号窗`, 30, { colour: '#FFFFFF' }), -289, y - 26),
    at(words(WINDOWS[i] ?? '', 24, { colour: '#FFE9A8', width: 124 }), -289, y + 14),
  );
};

export default pictures('f23150', {
  wall: framed(
    stack(
      fill('M-500,-720H500V720H-500z', '#8FA3BF'),
      Array.from({ length: 10 }, (_, i) => counter(i)),
    ),
    -500,
    -720,
    1000,
    1440,
  ),
  ...Object.fromEntries(Object.keys(YEARS).map((id) => [id, emperor(Number(id))])),
  nobody: nobody('#FFFFFF', '#8FA3BF'),
  clerk: portrait(
    {
      sex: 'f',
      hair: 'bob',
      hairColour: 'chestnut',
      outfit: 'suit',
      colour: '#3F6FA8',
      wears: ['glasses'],
      mood: 'calm',
    },
    prop('teacup-without-handle', 56),
  ),
  banner: card.row('#8FA3BF', emperor(5), emperor(15), { place: 3, count: 3, y: 104 }),
});
