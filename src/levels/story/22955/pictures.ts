/** The round courtyard of the year on its last night: twenty-four doors, and the wind took all the name plates. */
import {
  at,
  basin,
  bust,
  C,
  calendar,
  card,
  cel,
  centred,
  crock,
  type Drawing,
  drop,
  electricFan,
  ellipse,
  fill,
  grass,
  groundShadow,
  guest,
  hotWaterBottle,
  ladle,
  line,
  luckySign,
  NOTHING,
  ownScene,
  type PersonOptions,
  person,
  pictures,
  pillow,
  prop,
  quilt,
  rollingPin,
  roundRect,
  stack,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

type Term = readonly [colour: string, roof: string, holds: Drawing, sign: Drawing, more?: PersonOptions];
const SPRING = '#8FD07A';
const SUMMER = '#F2A43A';
const AUTUMN = '#D9793F';
const WINTER = '#8FB6E8';
const mat2 = stack(
  cel(roundRect(-30, -16, 60, 34, 12), '#E0C880', {
    line: 4,
    inside: line('M-20,-14V16M-8,-14V16M4,-14V16M16,-14V16', '#B59A4A', 3),
  }),
);
const bowl = stack(
  cel('M-30,-8H30Q26,26 0,26Q-26,26 -30,-8z', '#FFFFFF', { line: 4 }),
  [-14, 0, 14].map((x) => cel(ellipse(x, -10, 9), '#FFF9EE', { line: 3 })),
);
const sweet = stack(cel(ellipse(0, 0, 30), '#E0A052', { line: 4 }), line('M0,-28V28', '#8A5236', 4));
const red = stack(
  [-17, 17].map((x) => cel(roundRect(x - 9, -30, 18, 60, 2), '#D8303F', { line: 3.5 })),
  [-17, 17].map((x) => at(words('春', 14, { colour: '#FFE08A' }), x, 0)),
);
const shoot = stack(
  line('M0,26V-6M0,0Q-18,-6 -20,-26M0,-6Q18,-12 22,-30', '#3E8A3C', 8),
  line('M-28,26H28', '#8A5A3C', 8),
);
const rope2 = line('M-20,-20Q0,0 -12,16T14,30', '#B5713F', 7);
const TERMS: readonly Term[] = [
  ['#FFD9A8', SPRING, rope2, prop('ox', 60)],
  ['#9FD8F2', SPRING, wellingtons(50), prop('umbrella-with-rain-drops', 56)],
  ['#C9B8F2', SPRING, NOTHING, prop('high-voltage', 56), { pose: 'ears', mood: 'scared' }],
  ['#FFE8A0', SPRING, prop('spoon', 44), prop('egg', 52)],
  ['#BFE8C0', SPRING, prop('thread', 42), prop('kite', 56)],
  ['#A8E0B8', SPRING, prop('basket', 46), prop('teapot', 56)],
  ['#FFC9B0', SUMMER, NOTHING, prop('balance-scale', 56), { weight: 0.9, pose: 'hips' }],
  ['#FFE08A', SUMMER, basin(54), prop('sheaf-of-rice', 56)],
  ['#CDE89A', SUMMER, NOTHING, shoot, { wears: ['strawHat'], mood: 'angry' }],
  ['#FFB870', SUMMER, NOTHING, prop('sun', 58), { wears: ['sunglasses'] }],
  ['#FFD0C0', SUMMER, prop('sweat-droplets', 38), at(electricFan(74), 0, 34), { mood: 'sick' }],
  ['#FF9F8A', SUMMER, prop('kitchen-knife', 44), prop('watermelon', 56)],
  ['#F2D0A0', AUTUMN, prop('broom', 60), prop('fallen-leaf', 54)],
  ['#E8C8D8', AUTUMN, pillow(58), mat2],
  ['#D8F0F5', AUTUMN, prop('teacup-without-handle', 42), drop(46)],
  ['#F0D8A0', AUTUMN, prop('straight-ruler', 50), sweet],
  ['#E8E0A0', AUTUMN, prop('scissors', 44), prop('blossom', 54)],
  ['#E8D8D0', AUTUMN, prop('ladder', 66), prop('tangerine', 54)],
  ['#D0D8F0', WINTER, rollingPin(56), prop('dumpling', 54)],
  ['#DCE8F8', WINTER, prop('leafy-green', 48), at(crock(56), 0, 0)],
  ['#E8F0FF', WINTER, prop('carrot', 46), prop('snowman-without-snow', 58)],
  ['#F0E0F0', WINTER, ladle(66, 'skimmer'), bowl],
  ['#C8D0F0', WINTER, hotWaterBottle(48), quilt(66)],
  ['#F5D0D0', WINTER, prop('paintbrush', 48), red],
];
/** A small god in pyjamas. */
const god = (i: number): Drawing => {
  const [colour = C.blue, , holds = NOTHING, , more = {}] = TERMS[i] ?? [];
  const girl = i % 2 === 1;
  const who = bust(
    {
      age: 'child',
      sex: girl ? 'f' : 'm',
      hair: girl
        ? (['twin', 'bun', 'bob'] as const)[(i >> 1) % 3]
        : (['spiky', 'topknot', 'fringe'] as const)[(i >> 1) % 3],
      outfit: 'pyjamas',
      colour,
      legs: colour,
      mood: (['sleep', 'happy', 'shy', 'calm'] as const)[i % 4],
      pose: 'stand',

      shadow: false,
      ...more,
    },
    64,
  );
  return stack(who, at(holds, 62, -34, { scale: 1.7 }));
};
/** A palace of its own, with the sign of its weather. */
const palace = (i: number): Drawing => {
  const [colour = C.blue, roof = C.blue, , sign = NOTHING] = TERMS[i] ?? [];
  return stack(
    groundShadow(120, 12),
    cel(roundRect(-48, -84, 96, 84, 4), '#FFF3DC'),
    cel('M-64,-78Q-40,-86 -30,-112H30Q40,-86 64,-78z', roof, {
      inside: line('M-30,-96H30M-46,-86H46', '#FFFFFF', 3, { opacity: 0.5 }),
    }),
    fill(roundRect(-34, -70, 68, 70, 6), colour, { opacity: 0.75 }),
    at(sign, 0, -36, { scale: 0.92 }),
  );
};
const X = [184, 273, 362, 638, 727, 816];
const spotOf = (i: number): [number, number] => {
  const season = Math.floor(i / 6);
  const k = i % 6;
  const right = season === 1 || season === 2;
  return [X[(right ? 3 : 0) + (k % 3)] ?? 0, (season > 1 ? 510 : 200) + (k > 2 ? 150 : 0)];
};
const ground = (x: number, y: number, colour: string) => fill(`M${x},${y}h500v390h-500z`, colour);
export default pictures('f22955', {
  bg: ownScene(
    ground(0, 0, '#CDEBB0'),
    ground(500, 0, '#FBE3A0'),
    ground(500, 390, '#F2C49A'),
    ground(0, 390, '#E6EFFB'),
    // Every row of houses has its lane to the middle.
    [200, 350, 510, 660].map((y) =>
      [120, 500].map((x) =>
        stack(
          fill(roundRect(x, y - 4, 380, 30, 15), '#EFE6D8'),
          [40, 110, 180, 250, 320].map((d) => fill(ellipse(x + d, y + 12, 15, 5), '#DCCFB8')),
        ),
      ),
    ),
    fill(ellipse(500, 390, 70, 330), '#EFE6D8'),
    line(ellipse(500, 390, 70, 330), '#C9B8A0', 6),
    at(prop('deciduous-tree', 140), 500, 230),
    at(luckySign(56), 500, 400),
    [60, 930].map((x, i) => at(prop(i ? 'palm-tree' : 'deciduous-tree', 130), x, 130)),
    [60, 936].map((x, i) => at(prop(i ? 'maple-leaf' : 'evergreen-tree', i ? 90 : 130), x, 600)),
    [50, 90, 70].map((x, i) => at(grass(), x, 250 + i * 40)),
    [916, 950, 926].map((x, i) => at(prop('sunflower', 52), x, 250 + i * 44)),
    fill('M0,390H500V402Q250,386 0,404zM500,390H1000V404Q750,386 500,402z', '#FFFFFF', { opacity: 0.5 }),
    Array.from({ length: 24 }, (_, i) => at(palace(i), ...spotOf(i), { scale: 0.76 })),
    [40, 96, 60, 100, 44, 90].map((x, i) => at(prop('snowflake', 24), x, 440 + ((i * 67) % 280))),
    [904, 962, 910, 956, 900, 940].map((x, i) => at(prop('fallen-leaf', 26), x, 440 + ((i * 59) % 280))),
  ),
  old: guest('老黄历', { as: 'immortal', mood: 'happy', pose: 'hold', holds: [calendar('30', '腊月', 70), undefined] }),
  leap: guest('闰月', {
    age: 'child',
    hair: 'curly',
    outfit: 'pyjamas',
    colour: '#B79BF2',
    legs: '#B79BF2',
    mood: 'shy',
    pose: 'hold',
    holds: [undefined, stack(pillow(96), at(words('闰', 34), 0, 0))],
  }),
  ...Object.fromEntries(TERMS.map((_, i) => [String(i + 1), centred(god(i))])),
  banner: card.plain(
    '#5B7FC5',
    [prop('snowflake', 56), 34, 40],
    [prop('snowflake', 40), 268, 152],
    [
      stack(
        cel(roundRect(-44, -62, 88, 124, 8), '#A8653A'),
        at(words('大', 50, { colour: '#FFE08A' }), 0, -26),
        at(words('寒', 50, { colour: '#FFE08A' }), 0, 28),
      ),
      226,
      84,
      { turn: 12 },
    ],
    [
      person({ outfit: 'pyjamas', wears: ['nightcap', ['blanket', '#F2A43A']], mood: 'scared', pose: 'hug', look: 1 }),
      106,
      300,
      { scale: 0.8 },
    ],
  ),
});
