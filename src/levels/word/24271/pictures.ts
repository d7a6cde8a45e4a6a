/** The open corridors of a house at night, everybody at the rail in pyjamas, and before them a thief in earmuffs. */
import {
  at,
  banknote,
  C,
  card,
  cel,
  crowd,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  live,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  prop,
  rod,
  roundRect,
  small,
  stack,
  words,
} from '../../../../kit/index.ts';

const rings = line('M-60,-30q-16,30 0,60M-82,-44q-24,44 0,88M60,-30q16,30 0,60M82,-44q24,44 0,88', '#FFD43B', 9);

/** Three storeys, the farthest first: where their people stand, how many, and how large they are. */
const STEPS = [
  { y: 352, count: 6, scale: 0.44, pitch: 128 },
  { y: 470, count: 5, scale: 0.52, pitch: 148 },
  { y: 590, count: 4, scale: 0.6, pitch: 176 },
];
const NIGHTWEAR = [C.blue, C.pink, C.yellow, C.teal, C.purple, C.orange];
const house = crowd(15, 9).map(
  (who, i): PersonOptions => ({
    ...who,
    outfit: 'pyjamas',
    colour: NIGHTWEAR[i % 6] ?? C.blue,
    wears: i % 4 ? [] : ['nightcap'],
  }),
);
/** To lean on, and to fall asleep on. */
const railing = (y: number, scale: number) => {
  const bars = Array.from({ length: 26 }, (_, i) => path`M${i * 40},${y - scale * 136}V${y}`).join('');
  return stack(
    line(bars, '#3D2436', 12),
    line(bars, '#B9B0DE', 5),
    cel(roundRect(-20, y - scale * 136 - 8, 1040, 17, 6), '#E9E2FF', { line: 4.5 }),
  );
};
/** Home, number by number. */
const doors = [0, 1, 2, 3, 4].map((i) =>
  at(
    stack(
      cel(roundRect(-46, -212, 92, 214, 5), i % 2 ? '#A8673A' : '#B5524E', {
        inside: line('M-26,-150H26V-92H-26zM-26,-70H26V-16H-26z', '#7A3F34', 5),
      }),
      cel(ellipse(32, -84, 6), '#FFD75E', { line: 3 }),
      at(words(`30${i + 1}`, 24, { colour: '#FFE9A8' }), 0, -180),
    ),
    244 + i * 128,
    352,
  ),
);
/** Asleep, they lie with their chins on the rail, each against the next one. */
const steps = (look: (i: number) => PersonOptions, asleep = false) => {
  let next = 0;
  return STEPS.map(({ y, count, scale, pitch }, row) =>
    stack(
      Array.from({ length: count }, (_, i) => {
        const who = next++;
        const x = 500 + (i - (count - 1) / 2) * pitch;
        const lean = asleep ? (i % 2 ? -12 : 12) : 0;
        return at(
          small(person({ ...house[who], ...look(who), shadow: false }), scale),
          x - lean * scale,
          y + 6 + (asleep ? 74 * scale : 0),
          {
            turn: lean,
          },
        );
      }),
      cel(path`M-20,${y}H1020V${y + 130}H-20z`, ['#8A82B8', '#968EC4', '#A39BD0'][row] ?? '', {
        inside: line(path`M-20,${y + 12}H1020`, '#C9C2EA', 8),
      }),
      railing(y, scale),
    ),
  );
};
const wall = stack(
  fill('M0,0H1000V780H0z', gradient(['#3B3670', '#5A5296'])),
  line('M500,0V70', '#2B2357', 6),
  doors,
  at(prop('light-bulb', 66, { turn: 180 }), 500, 96),
);
/** A week of it, counted on the back of an electricity bill. */
const complaint = stack(
  cel(roundRect(-62, -56, 124, 118, 6), '#FFF6E3'),
  cel(ellipse(0, -50, 9), C.red, { line: 4 }),
  at(words('响了', 44, { colour: '#E0342A' }), 0, -18),
  at(words('七天', 44, { colour: '#E0342A' }), 0, 32),
);
/** It is night for them. */
const dark = fill('M0,0H1000V780H0z', '#2B2357', { opacity: 0.34 });
const floor = cel('M-20,706H1020V800H-20z', '#6F67A6');
/** The post of the house door, with the nail on which the bell hung. */
const post = stack(
  cel(roundRect(800, -20, 240, 840, 0), '#A8673A', { inside: line('M816,0V780', '#C98A4E', 8) }),
  rod('M806,290h-38v14', '#6B7191', 7),
);

export default pictures('f24271', {
  bg: ownScene(
    wall,
    steps((i) => ({ pose: 'ears', mood: (['sick', 'dizzy', 'angry', 'cry', 'scared'] as const)[(i * 3) % 5] })),
    dark,
    floor,
    post,
    at(complaint, 812, 574, { turn: 4 }),
  ),
  asleep: ownScene(
    wall,
    steps(
      (i) => ({
        mood: 'sleep',
        tilt: i % 2 ? -20 : 20,
      }),
      true,
    ),
    dark,
    floor,
    post,
  ),
  fangJie: live('landlady', { pose: 'ears', mood: 'sick', look: 1 }),
  rings,
  bell: prop('bell', 130),
  shiShou: live('thief', { mood: 'scared', armsDo: [undefined, { to: [150, 250] }], look: -1, wears: ['headphones'] }),
  leaves: live('thief', {
    mood: 'smug',
    pose: 'hug',
    hugs: prop('bell', 150),
    legsDo: [undefined, 'run'],
    wears: ['headphones'],
    look: 1,
  }),
  pays: live('landlady', {
    mood: 'wink',
    armsDo: ['hips', { to: [150, 262] }],
    holds: [undefined, banknote('100', { width: 110 })],
    look: 1,
  }),
  banner: card.plain(
    card.ground('rays', '#3A3F7E'),
    [small(person({ ...house[1], pose: 'ears', mood: 'cry', shadow: false }), 0.5), 268, 214],
    [small(person({ ...house[6], pose: 'ears', mood: 'angry', shadow: false }), 0.5), 34, 214],
    [head({ ...LOOKS.thief, wears: ['headphones'], mood: 'smug' }), 112, 104, { scale: 1.05 }],
    [stack(at(rings, 0, 0, { scale: 0.7 }), prop('bell', 84)), 214, 70],
  ),
});
