/** The year on its last night: an old man with twenty-four little houses on his coat, snow on the shoulders, blossoms at the hem. */
import {
  arm,
  at,
  basin,
  bust,
  C,
  cel,
  centred,
  clipTo,
  crock,
  type Drawing,
  drop,
  electricFan,
  ellipse,
  fill,
  groundShadow,
  guest,
  halfHidden,
  headOf,
  hotWaterBottle,
  INK,
  ladle,
  line,
  NOTHING,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  plaque,
  poster,
  prop,
  quilt,
  rollingPin,
  roundRect,
  specks,
  stack,
  steam,
  suitcase,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

type Term = readonly [roof: string, holds: Drawing, sign: Drawing, more?: PersonOptions];
const SPRING = '#8FD07A';
const SUMMER = '#F7C23A';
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
const persimmon = stack(
  cel('M-30,0Q-30,-20 0,-20Q30,-20 30,0Q28,26 0,27Q-28,26 -30,0z', '#F2742E', {
    line: 4,
    inside: fill(ellipse(-14, 2, 5, 8), '#FFB98A'),
  }),
  cel('M0,-14L-24,-10Q-16,-24 -4,-20L0,-32L5,-20Q16,-24 24,-10z', '#6FA84A', { line: 3.5 }),
);
const rope2 = line('M-20,-20Q0,0 -12,16T14,30', '#B5713F', 7);
const TERMS: readonly Term[] = [
  [SPRING, rope2, prop('ox', 60)],
  [SPRING, wellingtons(50), prop('umbrella-with-rain-drops', 56)],
  [SPRING, NOTHING, prop('high-voltage', 56), { pose: 'ears', mood: 'scared' }],
  [SPRING, prop('spoon', 44), prop('egg', 52)],
  [SPRING, prop('thread', 42), prop('kite', 56)],
  [SPRING, prop('basket', 46), prop('teapot', 56)],
  [SUMMER, NOTHING, prop('balance-scale', 56), { weight: 0.9, pose: 'hips' }],
  [SUMMER, basin(54), prop('sheaf-of-rice', 56)],
  [SUMMER, NOTHING, shoot, { wears: ['strawHat'], mood: 'angry' }],
  [SUMMER, NOTHING, prop('sun', 58), { wears: ['sunglasses'] }],
  [SUMMER, prop('sweat-droplets', 38), at(electricFan(58), 0, 27), { mood: 'sick' }],
  [SUMMER, prop('kitchen-knife', 44), prop('watermelon', 56)],
  [AUTUMN, prop('broom', 60), prop('fallen-leaf', 54)],
  [AUTUMN, pillow(58), mat2],
  [AUTUMN, prop('teacup-without-handle', 42), drop(46)],
  [AUTUMN, prop('straight-ruler', 50), sweet],
  [AUTUMN, prop('scissors', 44), prop('blossom', 54)],
  [AUTUMN, prop('ladder', 66), persimmon],
  [WINTER, rollingPin(56), prop('dumpling', 54)],
  [WINTER, prop('leafy-green', 48), at(crock(56), 0, 0)],
  [WINTER, prop('carrot', 46), prop('snowman-without-snow', 58)],
  [WINTER, ladle(66, 'skimmer'), bowl],
  [WINTER, hotWaterBottle(48), quilt(66)],
  [WINTER, prop('paintbrush', 48), red],
];
const GIRLS = [2, 4, 6, 8, 11, 13, 15, 17, 20, 22];
/** Of the same cloth as the roofs of their season. */
const CLOTH = [SPRING, '#FFDF6B', '#E8935F', '#A9CBF5'];
/** A small god in pyjamas. The first of each season still wears those of the last one. */
function lookOf(i: number): PersonOptions {
  const { [(Math.floor(i / 6) + (i % 6 ? 0 : 3)) % 4]: colour = C.blue } = CLOTH;
  const [, , , more = {}] = TERMS[i] ?? [];
  const girl = GIRLS.includes(i + 1);
  return {
    age: 'child',
    sex: girl ? 'f' : 'm',
    hair: girl ? (['twin', 'bun', 'bob'] as const)[i % 3] : (['spiky', 'topknot', 'fringe'] as const)[i % 3],
    outfit: 'pyjamas',
    colour,
    legs: colour,
    mood: (['sleep', 'happy', 'shy', 'calm'] as const)[i % 4],
    pose: 'stand',
    shadow: false,
    ...more,
  };
}
const god = (i: number): Drawing => stack(bust(lookOf(i), 64), at(TERMS[i]?.[1] ?? NOTHING, 74, -34, { scale: 2.3 }));
/** Ground and roof of the four rows, from his shoulders down. */
const ROWS: readonly (readonly [season: number, ground: string])[] = [
  [3, '#DCE6F7'],
  [2, '#EDA877'],
  [1, '#F5D27C'],
  [0, '#AEDB91'],
];
const NIGHT = '#35437F';
const weather = [prop('cherry-blossom', 26), prop('sun', 24), prop('fallen-leaf', 26), prop('snowflake', 24)];

/** A little house: cold and dark with a sign in the door, or warm with somebody in it. */
function house(i: number, isHome: boolean): Drawing {
  const [roof = C.blue, , sign = NOTHING] = TERMS[i] ?? [];
  const season = Math.floor(i / 6);
  const door = roundRect(-34, -72, 68, 76, 10);
  // No two neighbours are as high, and they lean on each other.
  const high = [0, 16, 5, 20, 2, 12, 8][i % 7] ?? 0;
  const turn = [-4, 3, 5, -3, 4, -5, 0][(i * 3) % 7] ?? 0;
  return at(
    stack(
      cel(roundRect(-43, -82 - high, 86, 86 + high, 6), isHome ? '#FFF3DC' : '#D9D3E3'),
      fill(door, isHome ? '#FFE27A' : '#FFFDF4'),
      isHome
        ? clipTo(
            // She alone has room beside her.
            i === 7
              ? stack(at(pillow(44), 18, -44, { turn: -8 }), at(god(i), -24, 12, { scale: 0.42 }))
              : at(god(i), -6, 6, { scale: 0.47 }),
            roundRect(-42, -120, 84, 122, 6),
          )
        : at(sign, 0, -34, { scale: 0.98 }),
      line(door, INK, 4),
      at(
        stack(
          cel('M-56,-76Q-38,-84 -26,-116H26Q38,-84 56,-76z', roof, {
            inside:
              season === 3
                ? fill('M-60,-86Q-20,-96 0,-90T60,-92V-130H-60z', '#FFFFFF')
                : line('M-27,-102H27M-40,-88H40', '#FFFFFF', 3, { opacity: 0.5 }),
          }),
          weather[season] && at(weather[season], i % 2 ? 34 : -34, -104),
        ),
        0,
        -high,
      ),
    ),
    0,
    52,
    { scale: 0.9, turn },
  );
}

/** His coat, a season to a band. */
const coat = stack(
  ROWS.map(([, ground], i) => {
    const y = 226 + i * 128;
    const collar = i ? path`T560,${y - 14}` : path`L476,420H524L612,${y - 14}`;
    return cel(
      path`M-40,${y + 76}Q250,${y - 30} ${i ? 500 : 388},${y - 14}` +
        collar +
        path`Q750,${y - 30} 1040,${y + 76}V900H-40z`,
      ground,
    );
  }),
  // He holds it up to show it.
  [-1, 1].map((side) =>
    [0, 1, 2, 3].map((i) =>
      cel(roundRect(500 + side * 66 - 34 + i * 17, 322 + Math.abs(i - 1.5) * 4, 18, 46, 9), '#FFD3B0', { line: 4 }),
    ),
  ),
  // The lane up to his beard.
  fill('M446,800L476,424H524L554,800z', '#F4EBDD'),
  Array.from({ length: 7 }, (_, i) => line(path`M${472 - i * 3.6},${466 + i * 46}h${56 + i * 7.2}`, '#D8C8B4', 5)),
);
const sky = (width: number, height: number) =>
  stack(fill(path`M0,0h${width}v${height}h${-width}z`, NIGHT), specks(26, width, height * 0.6, { colour: '#FFF3C0' }));
const firework = (colour: string, r: number) =>
  stack(
    Array.from({ length: 12 }, (_, i) => {
      const [x, y] = [Math.cos((i * Math.PI) / 6), Math.sin((i * Math.PI) / 6)];
      return line(path`M${x * r * 0.4},${y * r * 0.4}L${x * r},${y * r}`, i % 2 ? colour : '#FFFFFF', 6);
    }),
  );
const OLD: PersonOptions = {
  as: 'immortal',
  hair: 'none',
  hairColour: 'white',
  wears: ['longBeard'],
  shadow: false,
};
const LEAP: PersonOptions = {
  age: 'child',
  hair: 'curly',
  outfit: 'pyjamas',
  colour: '#B79BF2',
  legs: '#B79BF2',
  shadow: false,
};

const TIMBER = '#A8683F';
const sole = (side: number) =>
  stack(
    [-20, -9, 2, 12, 21].map((x, toe) =>
      cel(ellipse(x * side, -44 + toe * 3, 9 - toe * 0.8, 11), '#FFD3B0', { line: 4 }),
    ),
    cel(ellipse(0, 6, 27, 44), '#FFD3B0', {
      inside: fill(ellipse(0, -16, 18, 11) + ellipse(0, 32, 14, 11), '#F7B49A'),
    }),
  );
export default pictures('f22955', {
  bg: ownScene(
    sky(1000, 780),
    at(firework('#FF8FA8', 62), 236, 116),
    at(firework('#FFD75E', 44), 366, 96),
    at(firework('#8FE0F2', 56), 770, 118),
    at(prop('full-moon', 66), 652, 104),
  ),
  coat: ownScene(coat),
  old: guest('老黄历', { ...OLD, mood: 'happy' }),
  // He closes the roof as one closes a suitcase.
  keeper: guest('老黄历', {
    ...OLD,
    outfit: 'pyjamas',
    colour: '#F4F0FF',
    legs: '#F4F0FF',
    pose: 'squat',
    face: { eyes: 'shut', mouth: 'grit' },
    armsDo: [{ to: [-92, 4] }, { to: [92, 18] }],
  }),
  leap: guest('闰月', { ...LEAP, mood: 'shy', look: 1, holds: [undefined, at(suitcase(), 0, 40, { scale: 0.7 })] }),
  // The house of 小满, with somebody else's head and feet outside it.
  full: ownScreen(
    at(sky(1000, 1750), 0, 0),
    at(firework('#FF8FA8', 84), 226, 560),
    at(firework('#8FE0F2', 76), 786, 530),
    at(firework('#FFD75E', 50), 808, 716),
  ),
  hill: stack(
    cel('M-40,1010Q250,880 500,880T1040,1010V1800H-40z', '#F5D27C'),
    at(house(6, true), 180, 846, { scale: 1.15 }),
    at(house(8, true), 822, 846, { scale: 1.15 }),
    at(groundShadow(700), 500, 1256),
    // What will not go in under the roof.
    at(arm('open', { sleeve: '#B79BF2', length: 120, size: 1.1 }), 708, 1010, { turn: -24 }),
    cel('M236,1030Q190,930 300,930Q360,890 430,930Q500,880 580,926Q660,880 710,930Q800,940 764,1030z', '#FF9FB8', {
      inside: line('M330,930Q310,980 330,1020M470,912Q490,970 470,1020M620,910Q600,970 624,1020', '#E0789A', 7),
    }),
    at(pillow(150), 262, 1000, { turn: -14 }),
    cel('M250,1250Q150,1130 250,1020H750Q850,1130 750,1250z', '#FFF3DC'),
    line('M404,1026l12,30l-12,24M600,1030l-12,22l12,22M222,1200l28,-12l4,-20M786,1190l-30,-8l-6,-20', '#C9A98C', 7),
    // His head looks out of one window, his feet out of the other, and a quilt and a half out of both.
    [258, 626].map((x) =>
      stack(cel(roundRect(x - 14, 1042, 144, 146, 8), TIMBER), cel(roundRect(x, 1056, 116, 118, 4), '#FFE27A')),
    ),
    at(pillow(120), 284, 1152, { turn: 14 }),
    at(centred(headOf({ ...LEAP, mood: 'happy', wears: ['nightcap'] })), 310, 1108, { turn: -24, scale: 0.98 }),
    cel('M634,1178V1120Q656,1090 694,1106Q734,1090 748,1126V1178z', '#B79BF2', {
      inside: line('M690,1112V1170', '#8E6FD0', 6),
    }),
    [-1, 1].map((side) => at(sole(side), 686 + side * 34, 1094, { turn: side * 12 })),
    // Down to the ground.
    cel(
      'M610,1150Q690,1130 766,1150Q784,1200 762,1236Q730,1262 712,1230Q690,1266 660,1232Q630,1250 616,1214z',
      '#FFD75E',
      {
        inside: line('M664,1160V1220M720,1158V1218', '#E0A93A', 6),
      },
    ),
    cel(roundRect(232, 1172, 164, 22, 6), TIMBER),
    // Corner posts as bent as a barrel's staves, and a door with both leaves pushed open.
    cel('M222,1252Q104,1130 222,1016H264Q152,1130 264,1252z', TIMBER),
    cel('M778,1252Q896,1130 778,1016H736Q848,1130 736,1252z', TIMBER),
    cel(roundRect(410, 1022, 180, 232, 6), TIMBER),
    cel(roundRect(426, 1038, 148, 216, 4), '#FFE27A'),
    cel('M426,1038L388,1056V1272L426,1254z', '#D8503F'),
    cel('M574,1038L612,1056V1272L574,1254z', '#D8503F'),
    cel(roundRect(186, 1248, 628, 28, 8), '#B9B4C9', {
      inside: line('M290,1248v28M400,1248v28M520,1248v28M640,1248v28M730,1248v28', '#8F8AA6', 5),
    }),
    at(
      stack(
        at(steam(130), 236, -120),
        cel(roundRect(196, -116, 78, 130, 6), '#C9705A', {
          inside: line('M196,-76h78M196,-40h78M234,-116v40M216,-76v36M252,-76v36', '#9E4E40', 5),
        }),
        cel(roundRect(184, -130, 102, 26, 6), '#E39A80'),
        cel('M-372,96Q-350,140 -330,136H330Q350,140 372,96Q262,60 206,-46H-206Q-262,60 -372,96z', SUMMER, {
          inside: stack(
            [-4, 44, 90].map((y, row) =>
              line(
                Array.from({ length: 15 }, (_, i) => path`M${-364 + i * 52 + (row % 2) * 26},${y}q26,34 52,0`).join(''),
                '#C9762A',
                6,
              ),
            ),
          ),
        }),
        cel(roundRect(-228, -70, 456, 36, 16), '#D9793F'),
      ),
      500,
      868,
      { turn: -5 },
    ),
  ),
  tuck: cel('M396,1254V1190Q420,1140 470,1166Q500,1136 540,1164Q590,1140 606,1200V1254z', '#8FD0E8', {
    inside: at(words('小满', 56, { colour: '#FFFFFF', line: 5 }), 500, 1210),
  }),
  luggage: stack(suitcase(), at(plaque('闰月', 40, { colour: C.yellow }), 0, -84, { turn: -8 })),
  xiaoMan: halfHidden(guest('小满', { ...lookOf(7), holds: [undefined, basin(70)], armsDo: [undefined, 'hold'] }), 60),
  ...Object.fromEntries(
    TERMS.flatMap((_, i) => [
      [`door${i + 1}`, house(i, false)],
      [`home${i + 1}`, house(i, true)],
    ]),
  ),
  ...Object.fromEntries(TERMS.map((_, i) => [String(i + 1), centred(god(i))])),
  banner: poster(
    NIGHT,
    'plain',
    [prop('snowflake', 34), 262, 34],
    [prop('snowflake', 26), 40, 30],
    [at(house(23, false), 0, 0, { scale: 1.5 }), 236, 112],
    [
      person({ ...lookOf(23), mood: 'scared', wears: ['nightcap'], pose: 'crossed', look: 1 }),
      104,
      330,
      { scale: 0.98 },
    ],
  ),
});
