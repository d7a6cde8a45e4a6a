/** Heaven's sports day: ten steps, and the one on top is for whoever carries dinner. */
import {
  at,
  bust,
  C,
  cel,
  centred,
  crock,
  type Drawing,
  ellipse,
  fit,
  framed,
  headOf,
  line,
  nobody,
  type PersonOptions,
  pictures,
  pillow,
  place,
  portrait,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  standIn,
  stoneLion,
  words,
} from '../../../../kit/index.ts';

const guardian = fit(stoneLion(), 84, 96);
const THINGS: readonly Drawing[] = [
  prop('pot-of-food', 90),
  prop('mountain', 90),
  prop('chinese-palace', 90),
  prop('elephant', 90),
  guardian,
  crock(90, '#6E7FA8'),
  stack(cel(roundRect(-44, -12, 88, 18, 6), '#C98A54'), line('M-30,6L-36,34M30,6L36,34', '#7A4632', 9)),
  prop('watermelon', 90),
  pillow(90),
  prop('feather', 90),
];
const STEPS: readonly (readonly number[])[] = [
  [16],
  [6, 22],
  [23, 18, 10],
  [4, 2, 15],
  [26, 5, 7],
  [1, 9, 24],
  [20, 3],
  [17, 21, 8],
  [14, 11, 12],
  [13, 25, 19],
];
const COSTUMES = [
  'immortal',
  'fairy',
  'general',
  'scholar',
  'lady',
  'swordsman',
  'monk',
  'warrior',
  'opera',
  'courtier',
] as const;
const FACES = ['angry', 'calm', 'doubt', 'laugh', 'sick', 'smug', 'shock', 'happy', 'wink', 'dizzy'] as const;
const HAIRS = ['topknot', 'bun', 'long', 'short', 'wavy'] as const;
const god = (id: number, step: number) => {
  const look: PersonOptions =
    id === 16
      ? { as: 'cook', sex: 'f', hair: 'bun', age: 'old', mood: 'happy' }
      : {
          as: COSTUMES[(id * 3) % 10],
          sex: id % 3 ? 'm' : 'f',
          hair: HAIRS[id % 5],
          skin: id % 4 ? 'light' : 'tan',
          wears: id % 5 === 2 ? ['beard'] : id % 7 === 3 ? ['moustache'] : undefined,
          mood: FACES[(id * 7) % 10],
        };
  return standIn(
    stack(bust({ ...look, pose: 'up', shadow: false }, 70), at(fit(THINGS[step] ?? stack(), 150, 120), 0, -272)),
  );
};
const RAINBOW = [
  '#F2665E',
  '#F59A4C',
  '#F7C948',
  '#B9D856',
  '#6CC98F',
  '#4FBFC9',
  '#5C9FE6',
  '#7E86E8',
  '#A97FE0',
  '#E08BC4',
];
const step = (i: number) => {
  const y = (i - 4.5) * 136;
  const w = 560 + i * 26;
  return stack(
    cel(roundRect(-w / 2, y + 44, w, 30, 14), RAINBOW[i] ?? C.pink, { line: 4.5 }),
    at(
      stack(
        cel(ellipse(0, 0, 50, 46), '#FFFFFF', { line: 4.5 }),
        fit(THINGS[i] ?? stack(), 66, 56),
        at(
          stack(
            cel(ellipse(0, 0, 17), RAINBOW[i] ?? C.pink, { line: 3.5 }),
            words(String(i + 1), 20, { colour: '#FFFFFF' }),
          ),
          -40,
          -34,
        ),
      ),
      -286,
      y + 6,
    ),
  );
};

export default pictures('f22952', {
  wall: framed(
    stack(
      scene(place('clouds', { size: 'full', things: 'none' })),
      Array.from({ length: 10 }, (_, i) => step(i)),
    ),
    -500,
    -720,
    1000,
    1440,
  ),
  ...Object.fromEntries(STEPS.flatMap((ids, i) => ids.map((id) => [id, god(id, i)]))),
  nobody: nobody('#FFFFFF', '#6F9CC4'),
  judge: portrait({ as: 'scholar', wears: ['moustache'], mood: 'doubt' }, prop('1st-place-medal', 60)),
  medal: stack(
    cel(ellipse(0, 0, 214), '#FFF2C4', { line: 7 }),
    at(bust({ as: 'cook', sex: 'f', hair: 'bun', age: 'old', mood: 'laugh', pose: 'up', shadow: false }, 70), 0, 150, {
      scale: 0.84,
    }),
    prop('pot-of-food', 150, { y: -128 }),
    at(
      stack(prop('1st-place-medal', 150, { y: -20 }), at(words('端稳了', 40, { colour: C.red, line: 6 }), 0, 46)),
      0,
      112,
    ),
  ),
  banner: poster(
    '#8FC9F0',
    'rays',
    [prop('mountain', 150), 110, 60],
    [centred(headOf({ as: 'general', mood: 'angry', look: 1 })), 108, 140, { scale: 0.9 }],
    [prop('pot-of-food', 84), 244, 52],
    [centred(headOf({ sex: 'f', age: 'old', hair: 'bun', mood: 'happy' })), 244, 130, { scale: 0.7 }],
  ),
});
