/** A hospital corridor on Monday: no queue, only fourteen people with one question. */
import {
  armchair,
  at,
  bundle,
  buns,
  C,
  cage,
  card,
  cel,
  chair,
  ellipse,
  fill,
  fit,
  framed,
  head,
  LOOKS,
  line,
  officeChair,
  pictures,
  portrait,
  prop,
  roundRect,
  slipper,
  stack,
  stool,
  thermos,
  words,
} from '../../../../kit/index.ts';

/** The hospital had seven chairs; whoever came later brought something to sit on. */
const BROUGHT = [
  stool({ width: 86 }),
  at(prop('bucket', 90), 0, 0, { turn: 180 }),
  chair({ width: 92 }),
  officeChair({ colour: '#9B78F0' }),
  prop('manual-wheelchair', 110),
  armchair({ colour: '#F0707C' }),
  prop('luggage', 90),
];
const joined = stack(
  cel(roundRect(-43, -34, 86, 80, 14), '#F2A65A', { line: 4.5 }),
  cel(roundRect(-46, 40, 92, 22, 9), '#FFB96E', { line: 4.5 }),
  line('M-30,62V98M30,62V98', '#3D2436', 8),
);
const seat = (i: number) => {
  const drawn = i < 7 ? joined : fit(BROUGHT[i - 7] ?? stool(), 90, 122);
  return stack(
    fill(ellipse(0, 98, 42, 8), '#3D2436', { opacity: 0.18 }),
    at(drawn, -drawn.x - drawn.width / 2, 100 - drawn.y - drawn.height),
    at(stack(cel(ellipse(0, 0, 15), '#FFFFFF', { line: 3.5 }), words(String(i + 1), 18)), 30, 84),
  );
};
const sign = (text: string, width: number, colour = '#3F86A8') =>
  stack(cel(roundRect(-width / 2, -20, width, 40, 8), colour, { line: 4 }), words(text, 24, { colour: '#FFFFFF' }));
/** Monday, ten past eight. */
const corridor = framed(
  stack(
    fill('M-500,-400H500V-40H-500z', '#E8F4EF'),
    fill('M-500,-110H500V-40H-500z', '#A9D8C6'),
    line('M-500,-110H500', '#7FBFA8', 5),
    fill('M-500,-40H500V400H-500z', '#CFE0EC'),
    line(
      [-8, -6, -4, -2, 0, 2, 4, 6, 8].map((x) => `M${x * 46},-40L${x * 130},400`).join('') +
        [10, 76, 166, 280].map((y) => `M-500,${y}H500`).join(''),
      '#AFC6D8',
      3,
    ),
    line('M-500,-40H500', '#6B9C92', 6),
    at(sign('←厕所', 104), -310, -232),
    prop('mantelpiece-clock', 50, { x: -220, y: -230 }),
    at(sign('请安静', 96, '#E0654A'), -134, -232),
    [-40, 60, 160].map((x) =>
      cel(roundRect(x - 42, -262, 84, 66, 6), '#BFE3F2', {
        line: 4,
        inside: fill(`M${x - 30},-190L${x + 6},-262H${x + 24}L${x - 12},-190z`, '#E4F5FB'),
      }),
    ),
    cel(roundRect(268, -208, 130, 174, 6), '#FFFDFF', { line: 4 }),
    cel(roundRect(280, -196, 106, 160, 4), '#5A4A66', { line: 4 }),
    cel('M352,-196H392V-36H352z', '#5FBFB4', { line: 4 }),
    at(sign('门诊', 80), 326, -232),
  ),
  -500,
  -400,
  1000,
  800,
);
const twoHats = portrait(
  { hair: 'short', outfit: 'checked', wears: [['cap', '#E0453A']], mood: 'smug' },
  prop('baseball-cap', 60),
  { side: 66, x: 0, y: -50 },
);

export default pictures('f23294', {
  wall: corridor,
  doctor: portrait({ ...LOOKS.doctor, mood: 'wink' }, undefined, { below: 60 }),
  ...Object.fromEntries(Array.from({ length: 14 }, (_, i) => [`back${i + 1}`, seat(i)])),
  1: portrait({ sex: 'f', age: 'old', hair: 'bun', outfit: 'coat', mood: 'calm' }, thermos(90)),
  2: portrait({ sex: 'f', hair: 'curly', outfit: 'flowered', wears: ['glasses'], mood: 'happy' }, prop('yarn', 62)),
  3: portrait({ age: 'old', hair: 'bald', outfit: 'tang', wears: ['longBeard'] }, prop('white-cane', 70)),
  4: portrait({ sex: 'f', hair: 'tail', outfit: 'dress', mood: 'shy' }, bundle({ mood: 'cry' })),
  5: portrait({ hair: 'receding', outfit: 'shirt', mood: 'sleep' }, prop('newspaper', 66)),
  6: portrait({ hair: 'spiky', outfit: 'pyjamas', mood: 'laugh' }, slipper(84, C.blue)),
  7: twoHats,
  8: portrait({ hair: 'none', outfit: 'hoodie', colour: '#9B78F0', mood: 'wink' }),
  9: portrait({ age: 'child', hair: 'fringe', outfit: 'school', mood: 'happy' }, buns(1, 60)),
  10: portrait(
    { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'vest', wears: ['sunglasses'] },
    cage(100, prop('bird', 56)),
  ),
  11: portrait({ sex: 'f', hair: 'bob', hairColour: 'red', outfit: 'suit', mood: 'talk' }, prop('mobile-phone', 60)),
  12: portrait({ hair: 'crew', skin: 'tan', outfit: 'vest', weight: 0.8, mood: 'doubt' }, prop('watermelon', 90), {
    x: 8,
    y: 34,
    side: 76,
  }),
  13: portrait({
    sex: 'f',
    age: 'teen',
    hair: 'long',
    outfit: 'hoodie',
    colour: '#FFCB3D',
    wears: ['headphones'],
    mood: 'happy',
  }),
  14: portrait(
    { hair: 'short', outfit: 'tee', colour: '#5CC94C', wears: ['bandage'], mood: 'cry', pose: 'cheeks' },
    undefined,
    { below: 60 },
  ),
  banner: card.gap(
    '#8FCBB4',
    [94, 208],
    [
      '#FFF3D6',
      [head({ age: 'old', sex: 'f', hair: 'bun', hairColour: 'grey', mood: 'happy' }), 156, 150, { scale: 0.7 }],
      [head({ hair: 'spiky', mood: 'talk' }), 138, 90, { scale: 0.7, turn: -6 }],
      [head({ sex: 'f', hair: 'bob', hairColour: 'red', mood: 'smug' }), 160, 30, { scale: 0.7, turn: 8 }],
    ],
  ),
});
