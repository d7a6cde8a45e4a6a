/** Ten minutes before closing time in another world's office: everybody in the queue has worn a crown. */
import {
  at,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  line,
  nobody,
  note,
  type PersonOptions,
  pictures,
  pillow,
  portrait,
  prop,
  roundRect,
  slipper,
  stack,
  stillCat,
  thermos,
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
/** Who they were, and what each does with his time once the papers are stamped. */
const EMPERORS: Readonly<Record<number, readonly [look: PersonOptions, free: Drawing, does: PersonOptions]>> = {
  19: [{ age: 'old', wears: ['bambooHat', 'goatee'], mood: 'smug' }, prop('fishing-pole', 90), { outfit: 'vest' }],
  6: [
    { weight: 0.8, wears: ['bambooHat', 'moustache'], mood: 'happy' },
    prop('camera', 84),
    { outfit: 'flowered', mood: 'laugh' },
  ],
  14: [
    { strong: true, wears: ['beadCrown', 'beard'], mood: 'angry' },
    prop('grapes', 84),
    { outfit: 'tee', mood: 'happy' },
  ],
  25: [
    { weight: 1, wears: ['beadCrown', 'goatee'], mood: 'sleep' },
    slipper(84),
    { outfit: 'bathrobe', mood: 'sleep' },
  ],
  3: [{ age: 'old', wears: ['beadCrown', 'longBeard'], mood: 'calm' }, prop('broccoli', 84), { outfit: 'apron' }],
  9: [
    { wears: ['beadCrown', 'halfBeard'], hairColour: 'grey', mood: 'doubt' },
    stillCat('curl'),
    { outfit: 'pyjamas', mood: 'love' },
  ],
  4: [
    { weight: 0.6, wears: ['beadCrown', 'moustache'], mood: 'wink' },
    prop('drum', 90),
    { outfit: 'tee', pose: 'cheer' },
  ],
  17: [
    { wears: ['officialHat', 'goatee'], mood: 'shy' },
    prop('meat-on-bone', 84),
    { outfit: 'checked', mood: 'love' },
  ],
  10: [
    { age: 'teen', wears: ['officialHat'], mood: 'doubt' },
    prop('video-game', 84),
    { outfit: 'hoodie', mood: 'laugh' },
  ],
  21: [
    { age: 'old', skin: 'tan', wears: ['officialHat', 'moustache'], mood: 'calm' },
    prop('tropical-drink', 84),
    { outfit: 'flowered', mood: 'smug' },
  ],
  16: [{ weight: 1, skin: 'tan', wears: ['furHat', 'beard'], mood: 'laugh' }, prop('horse', 90), { outfit: 'checked' }],
  11: [
    { wears: ['beadCrown', 'longBeard'], hairColour: 'brown', mood: 'happy' },
    prop('soccer-ball', 80),
    { outfit: 'sport' },
  ],
  22: [
    { strong: true, wears: ['beadCrown', 'freckles'], mood: 'angry' },
    prop('glasses', 84),
    { outfit: 'shirt', mood: 'dizzy' },
  ],
  18: [{ wears: ['bambooHat'], mood: 'sad' }, prop('sewing-needle', 84), { outfit: 'checked', mood: 'happy' }],
  23: [{ wears: ['officialHat', 'moustache', 'mole'], mood: 'smug' }, prop('artist-palette', 90), { outfit: 'apron' }],
  5: [
    { strong: true, wears: ['beadCrown', 'beard'], hairColour: 'chestnut', mood: 'calm' },
    prop('mirror', 84),
    { outfit: 'tang', mood: 'doubt' },
  ],
  7: [
    { wears: ['beadCrown', 'longBeard'], skin: 'tan', mood: 'doubt' },
    prop('books', 90),
    { outfit: 'hoodie', mood: 'sleep' },
  ],
  13: [
    { weight: 0.9, skin: 'brown', wears: ['officialHat'], mood: 'laugh' },
    prop('pot-of-food', 84),
    { outfit: 'apron' },
  ],
  20: [
    { sex: 'f', outfit: 'qipao', wears: ['phoenixCrown'], mood: 'smug' },
    prop('folding-hand-fan', 90),
    { outfit: 'sport', pose: 'hips' },
  ],
  24: [{ wears: ['bambooHat', 'glasses'], mood: 'sick' }, pillow(90), { outfit: 'pyjamas', mood: 'sleep' }],
  12: [{ age: 'teen', wears: ['beadCrown'], mood: 'shy' }, prop('teddy-bear', 84), { outfit: 'hoodie', mood: 'happy' }],
  8: [{ wears: ['beadCrown', 'freckles'], mood: 'shock' }, prop('chair', 84), { outfit: 'tee', mood: 'cry' }],
  15: [{ age: 'child', wears: ['beadCrown'], mood: 'cry' }, prop('lollipop', 84), { outfit: 'kid', mood: 'laugh' }],
};
const ROBES = ['#F2B33D', '#E0653A', '#C8342F', '#7E5AA8', '#3F7FA8', '#4E9A6A'];
const card1 = (text: string) =>
  stack(
    line('M-14,-34L0,-20L14,-34', '#E0453A', 5),
    cel(roundRect(-36, -20, 72, 42, 6), '#FFFFFF', { line: 4 }),
    at(words(text, 24, { colour: '#C8342F', width: 64 }), 0, 1),
  );
const emperor = (id: number) =>
  portrait({ outfit: 'emperor', colour: ROBES[id % 6], ...EMPERORS[id]?.[0] }, card1(YEARS[id] ?? ''), {
    side: 74,
    x: 24,
    y: 46,
  });
const retired = (id: number) => {
  const [look, free, does] = EMPERORS[id] ?? [{}, stack(), {}];
  return portrait({ ...look, ...does }, free, { side: 66, x: 27, y: 36, below: 58 });
};
/** Ten minutes to five. */
const wallClock = stack(
  cel(ellipse(0, 0, 34), '#FFFFFF', { line: 5 }),
  line('M0,0L19,10M0,0L-22,-13', '#3D2436', 5),
  fill(ellipse(0, 0, 4.5), '#E0453A'),
);
/** What stands on each counter: twenty years of the same clerk. */
const KEPT = [
  stack(),
  thermos(74),
  prop('potted-plant', 72),
  prop('abacus', 70),
  prop('radio', 72),
  stillCat('curl'),
  prop('teapot', 66),
  prop('newspaper', 66),
  prop('cactus', 70),
  prop('tropical-fish', 62),
];
const counter = (i: number) => {
  const y = (i - 4.5) * 136;
  return stack(
    fill(`M-500,${y - 68}H500V${y + 68}H-500z`, i % 2 ? '#F3E6CB' : '#F8EED8'),
    fill(`M-500,${y + 10}H500V${y + 68}H-500z`, '#86B79C'),
    line(`M-500,${y + 10}H500`, '#5E927A', 5),
    cel(roundRect(-196, y - 62, 448, 140, 18), '#BFE0EC', {
      line: 5,
      inside: line(
        `M-160,${y + 30}L-92,${y - 62}M-124,${y + 34}L-52,${y - 62}M176,${y + 40}L250,${y - 60}`,
        '#E2F4FA',
        13,
      ),
    }),
    cel(roundRect(-358, y - 54, 138, 96, 8), '#3F6FA8', { line: 4 }),
    at(words(`${i + 1}号窗`, 30, { colour: '#FFFFFF' }), -289, y - 26),
    at(words(WINDOWS[i] ?? '', 26, { colour: '#FFE9A8', width: 126 }), -289, y + 14),
    at(i ? fit(KEPT[i] ?? stack(), 84, 78) : wallClock, i ? 312 : -130, i ? y + 18 : y - 14),
  );
};
const ledge = cel(roundRect(-400, -8, 800, 18, 3), '#B0703F', { line: 4 });

const CLERK: PersonOptions = {
  sex: 'f',
  hair: 'bob',
  hairColour: 'chestnut',
  outfit: 'suit',
  colour: '#3F6FA8',
  wears: ['glasses'],
  mood: 'calm',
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
  ...Object.fromEntries(
    Object.keys(YEARS).flatMap((id) => [
      [id, emperor(Number(id))],
      [`done${id}`, retired(Number(id))],
    ]),
  ),
  ledge,
  nobody: nobody('#FFFFFF', '#6F8CA8'),
  clerk: portrait(CLERK, prop('teacup-without-handle', 56)),
  helper: portrait({ ...CLERK, mood: 'happy', armsDo: [undefined, 'give'] }, prop('teacup-without-handle', 90), {
    side: 70,
    x: 34,
    y: 20,
  }),
  sign: note(['还办着'], { width: 130, height: 56, colour: '#9BE08A' }),
  banner: card.row('#8FA3BF', emperor(5), emperor(15), { place: 3, count: 3, y: 104 }),
});
