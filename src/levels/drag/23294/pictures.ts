/** A hospital corridor on Monday: no queue, only fourteen people with one question. */
import {
  at,
  bundle,
  buns,
  C,
  cage,
  card,
  cel,
  ellipse,
  fill,
  framed,
  head,
  line,
  pictures,
  portrait,
  prop,
  roundRect,
  slipper,
  stack,
  thermos,
  words,
} from '../../../../kit/index.ts';

const chair = (i: number) =>
  stack(
    cel(roundRect(-46, -34, 92, 80, 14), i > 7 ? '#5FB8D0' : '#F2A65A', { line: 4.5 }),
    cel(roundRect(-50, 40, 100, 24, 9), i > 7 ? '#4FA3BC' : '#E0903F', { line: 4.5 }),
    line('M-36,64V96M36,64V96', '#3D2436', 8),
    at(stack(cel(ellipse(0, 0, 19), '#FFFFFF', { line: 4 }), words(String(i), 22)), 0, 84),
  );
const corridor = framed(
  stack(
    fill('M-500,-400H500V400H-500z', '#E8F4EF'),
    fill('M-500,-40H500V70H-500z', '#A9D8C6'),
    fill('M-500,200H500V400H-500z', '#A9D8C6'),
    line('M-500,-40H500M-500,200H500', '#7FBFA8', 6),
    // Monday, ten past eight; the plants have waited longest.
    [-165, 165].map((x) =>
      cel(roundRect(x - 46, -258, 92, 64, 6), '#BFE3F2', {
        line: 4,
        inside: fill(`M${x - 30},-190L${x + 6},-262H${x + 24}L${x - 12},-190z`, '#E4F5FB'),
      }),
    ),
    [-345, 345].map((x) => prop('potted-plant', 62, { x, y: 36 })),
    [-330, 0, 330].map((x) =>
      at(
        stack(
          cel(roundRect(-70, -34, 140, 44, 8), '#3F86A8', { line: 4 }),
          at(words(['挂号', '门诊', '厕所→'][(x + 330) / 330] ?? '', 26, { colour: '#FFFFFF' }), 0, -12),
        ),
        x,
        -226,
      ),
    ),
  ),
  -500,
  -400,
  1000,
  800,
);
const twoHats = portrait(
  { hair: 'short', outfit: 'checked', wears: [['cap', '#E0453A']], mood: 'smug' },
  prop('billed-cap', 60),
  { side: 66, x: 0, y: -50 },
);

export default pictures('f23294', {
  wall: corridor,
  ...Object.fromEntries(Array.from({ length: 14 }, (_, i) => [`back${i + 1}`, chair(i + 1)])),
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
  12: portrait({ hair: 'crew', skin: 'tan', outfit: 'vest', weight: 0.8, mood: 'doubt' }, prop('watermelon', 70)),
  13: portrait({
    sex: 'f',
    age: 'teen',
    hair: 'long',
    outfit: 'hoodie',
    colour: '#FFCB3D',
    wears: ['headphones'],
    mood: 'happy',
  }),
  14: portrait({ hair: 'short', outfit: 'tee', colour: '#5CC94C', wears: ['bandage'], mood: 'cry' }, prop('tooth', 54)),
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
