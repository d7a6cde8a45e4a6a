/** New Year's Eve in the yard: everybody has wrapped up what he would like to have. */
import {
  at,
  box,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  fit,
  gift,
  head,
  LOOKS,
  light,
  line,
  nobody,
  type PersonOptions,
  person,
  pictures,
  place,
  portrait,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  standIn,
  whistle,
  words,
} from '../../../../kit/index.ts';

const parcel = (thing: Drawing, colour: string) =>
  stack(
    at(fit(thing, 58, 58), 0, -26),
    cel(roundRect(-46, -4, 92, 44, 5), colour, { inside: fill(roundRect(-8, -4, 16, 44, 0), light(colour, 0.6)) }),
  );
const sticker = (text: string, colour: string) =>
  stack(cel(roundRect(-36, -20, 72, 40, 8), '#FFFFFF', { line: 4 }), at(words(text, 22, { colour }), 0, 0));
const THINGS: Record<number, readonly [Drawing, string]> = {
  1: [prop('pot-of-food', 60), '#E0453A'],
  2: [stack(cel(ellipse(0, 0, 28), '#C98A54'), cel(ellipse(0, 0, 13), '#FFF6E3')), '#3F86D0'],
  4: [whistle(60), '#4E9A6A'],
  5: [
    stack(
      cel(roundRect(-9, -34, 18, 30, 6), '#9A5F3C'),
      cel(roundRect(-30, -8, 60, 34, 5), '#E0453A'),
      at(words('批准', 21, { colour: '#FFFFFF' }), 0, 9),
    ),
    '#9B78F0',
  ],
  6: [prop('headphone', 60), '#F2A03D'],
  7: [stack(prop('collision', 64), prop('test-tube', 42)), '#35BDB2'],
  8: [prop('mirror', 60), '#E36AA0'],
  9: [prop('alarm-clock', 60), '#2F4B9B'],
  10: [prop('abacus', 60), '#55A845'],
  11: [prop('watch', 60), '#9B78F0'],
  12: [sticker('别搜了', '#E0453A'), '#2FA9B8'],
  13: [prop('magnifying-glass-tilted-left', 60), '#C08A2E'],
  14: [stack(cel(roundRect(-24, -30, 48, 60, 3), '#FFFFFF', { line: 4 }), prop('hundred-points', 34)), '#E36AA0'],
};
const WHO = {
  1: 'grandma',
  2: 'grandpa',
  4: 'yanLi',
  5: 'xuKe',
  6: 'chengNuo',
  7: 'chengGuo',
  8: 'heManyi',
  9: 'boss',
  10: 'landlady',
  11: 'rider',
  12: 'doctor',
  13: 'duanAn',
  14: 'teacher',
  3: 'zhongLi',
} as const;
const SCARVES = ['#E0453A', '#3F86D0', '#5CC94C', '#FFCB3D', '#9B78F0', '#FF86AE'];

export default pictures('f23248', {
  wall: scene(place('lane.yard', { size: 'full', time: 'night', weather: 'snowed', festive: true })),
  ghost: stack(
    cel(ellipse(0, 0, 214), '#FFE3A8', { line: 7 }),
    at(person({ ...LOOKS.ghost, mood: 'shy', pose: 'hold', shadow: false }), 0, 216, { scale: 0.94 }),
    [0, 1, 2].map((i) => at(gift({ width: 108 - i * 18, colour: SCARVES[i] }), [0, 6, -4][i] ?? 0, 176 - i * 74)),
  ),
  nobody: nobody('#FFFFFF', '#2B2357'),
  ...Object.fromEntries(
    Object.entries(WHO).map(([id, who], i) => [
      id,
      portrait({
        ...LOOKS[who],
        wears: [...((LOOKS[who] as PersonOptions).wears ?? []), ['scarf', SCARVES[i % 6] ?? C.red]],
        mood: (
          [
            'love',
            'smug',
            'doubt',
            'wink',
            'shy',
            'laugh',
            'smug',
            'talk',
            'wink',
            'scared',
            'calm',
            'shock',
            'shy',
            'wink',
          ] as const
        )[i],
        armsDo: i % 3 === 1 ? [undefined, 'wave'] : undefined,
      }),
    ]),
  ),
  ...Object.fromEntries(Object.entries(THINGS).map(([id, [thing, colour]]) => [`clue${id}`, parcel(thing, colour)])),
  15: standIn(prop('cat', 120)),
  clue15: at(box({ width: 92, open: true }), 0, 38),
  banner: poster(
    '#2B2357',
    'night',
    [head({ ...LOOKS.chengNuo, mood: 'doubt', look: 1 }), 98, 94, { scale: 1.2 }],
    [line('M40,138Q150,156 236,66', '#3D2436', 36), 0, 0],
    [line('M40,138Q150,156 236,66', '#F2DFA0', 27), 0, 0],
    [
      stack(
        cel(ellipse(0, 0, 54), '#F2DFA0'),
        line(ellipse(0, 0, 43) + ellipse(0, 0, 35), '#D9BE74', 4),
        cel(ellipse(0, 0, 25), '#3A3270'),
      ),
      234,
      96,
    ],
    [prop('ribbon', 70), 234, 38],
  ),
});
