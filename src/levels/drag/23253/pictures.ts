/** A wedding on the river lawn: the bouquet flies, and everybody returns it. */
import {
  anchors,
  at,
  bulbs,
  bundle,
  C,
  cakeTier,
  card,
  cel,
  chair,
  cloud,
  creature,
  type Drawing,
  ellipse,
  embrace,
  fill,
  fit,
  framed,
  guest,
  head,
  LOOKS,
  line,
  note,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  portrait,
  prop,
  rigOf,
  silhouette,
  stack,
  stallRoof,
  table,
  traced,
  tree,
} from '../../../../kit/index.ts';
import { STOPS } from './staging.ts';
import texts from './texts.ts';

const tray = stack(cel(ellipse(0, 0, 52, 12), '#D8D3E6'), at(onFeet(prop('clinking-glasses', 64)), 0, 2));
const flag = (thing: Drawing, y = 0) => at(thing, 0, y);
/** What each of them does with it, and what lay there for it. */
const GUESTS: Readonly<Record<number, readonly [look: PersonOptions, thing: string]>> = {
  1: [
    {
      hair: 'crew',
      outfit: 'suit',
      wears: [['headband', '#E0453A']],
      mood: 'angry',
      side: 'right',
      pose: 'trip',
      tilt: 16,
    },
    'soccer-ball',
  ],
  2: [
    {
      age: 'child',
      hair: 'fringe',
      outfit: 'dungarees',
      mood: 'laugh',
      armsDo: ['up', 'cheer'],
      holds: [undefined, flag(prop('net-with-handle', 130), -40)],
    },
    'butterfly',
  ],
  3: [
    {
      sex: 'f',
      hair: 'bob',
      outfit: 'dress',
      colour: '#9B78F0',
      mood: 'doubt',
      pose: 'squat',
      armsDo: [undefined, 'up'],
      holds: [undefined, at(prop('umbrella', 190), -40, -70)],
    },
    'cloud-with-rain',
  ],
  4: [
    {
      as: 'farmer',
      skin: 'tan',
      wears: ['strawHat', 'bowTie'],
      mood: 'scared',
      pose: 'hug',
      hugs: prop('watermelon', 150),
    },
    'kitchen-knife',
  ],
  5: [
    {
      sex: 'f',
      hair: 'tail',
      outfit: 'sport',
      colour: '#5CC94C',
      mood: 'angry',
      side: 'left',
      pose: 'run',
      armsDo: [undefined, 'up'],
      holds: [undefined, flag(prop('badminton', 120), -40)],
    },
    'feather',
  ],
  7: [
    {
      age: 'child',
      hair: 'spiky',
      outfit: 'suit',
      wears: ['bowTie'],
      mood: 'scared',
      armsDo: ['cover', 'up'],
      legsDo: ['run', 'run'],
      holds: [undefined, flag(prop('balloon', 190), -110)],
    },
    'yarn',
  ],
  8: [
    {
      hair: 'curly',
      outfit: 'checked',
      wears: ['beard'],
      mood: 'calm',
      pose: 'stoop',
      holds: [undefined, prop('camera', 110)],
    },
    'framed-picture',
  ],
  9: [
    {
      hair: 'mohawk',
      hairColour: 'red',
      outfit: 'waiter',
      wears: ['sunglasses'],
      mood: 'smug',
      pose: 'hug',
      hugs: prop('drum', 150),
    },
    'musical-notes',
  ],
  10: [
    {
      as: 'cook',
      weight: 0.7,
      mood: 'shock',
      pose: 'hold',
      holds: [undefined, at(onFeet(prop('birthday-cake', 120)), 0, 10)],
    },
    'candle',
  ],
  11: [
    {
      sex: 'f',
      hair: 'bun',
      outfit: 'flowered',
      mood: 'doubt',
      pose: 'hug',
      hugs: at(bundle({ mood: 'laugh' }), 0, 0),
    },
    'baby',
  ],
  12: [
    {
      sex: 'f',
      hair: 'wavy',
      hairColour: 'chestnut',
      outfit: 'gown',
      colour: '#FFB7CC',
      mood: 'angry',
      armsDo: ['hips', 'cheer'],
      holds: [undefined, prop('high-heeled-shoe', 100)],
    },
    'footprints',
  ],
  13: [{ ...LOOKS.zhongLi, wears: ['strawHat'], mood: 'wink', pose: 'bow' }, 'sun'],
  14: [
    {
      sex: 'f',
      hair: 'twin',
      outfit: 'waiter',
      mood: 'shy',
      side: 'right',
      armsDo: [undefined, 'up'],
      holds: [undefined, at(tray, 0, -10)],
    },
    'clinking-glasses',
  ],
};
type Spot = readonly [x: number, y: number];
/** Whoever has dived aside has left a white shape, the fright still in its eyes, and in it what was meant for them. */
const gap = (who: Drawing, thing: string, id: number, [x, y]: Spot, [bx, by]: Spot) => {
  const stares = (side: number) => [
    cel(ellipse(x + side * 22, -y, 17, 20), '#FFFFFF', { line: 6 }),
    // They follow the flowers.
    fill(ellipse(x + side * 22 + ((STOPS[id]?.[0] ?? 0) > 0 ? -6 : 6), -y + 7, 7), '#3D2436'),
  ];
  return at(
    stack(
      traced(who, '#3F7A3A', 14),
      silhouette(who, '#F7F4FF'),
      stares(-1),
      stares(1),
      at(fit(prop(thing, 110), 112, 112), bx, -by),
    ),
    0,
    0,
    { scale: STOPS[id]?.[2] ?? 0.5 },
  );
};
const dog = stack(onFeet(prop('dog', 230)), prop('tulip', 110, { x: -104, y: -120, turn: -70 }));
const bride: PersonOptions = { as: 'bride', sex: 'f', hair: 'long' };
const groom: PersonOptions = { as: 'groom', hair: 'short', hairColour: 'chestnut' };

/** Where it passes, over everybody's head. */
const heads = [[-290, -190] as const, ...Object.values(STOPS).map(([x, y, scale]) => [x, y + 430 * scale] as const)];
const flight = heads
  .slice(1)
  .map(([x, y], i) => {
    const [fromX, fromY] = heads[i] ?? [x, y];
    // Up the lawn it goes round whoever stands there.
    const out = Math.abs(fromX - x) < 60 ? Math.sign(x) * 96 : 0;
    return out
      ? path`M${fromX},${-fromY}C${fromX + out},${-fromY} ${x + out},${-y} ${x},${-y}`
      : path`M${fromX},${-fromY}Q${(fromX + x) / 2},${-Math.max(fromY, y) - 46} ${x},${-y}`;
  })
  .join('');
/** With a bow, as at weddings. */
const seat = stack(
  chair({ colour: '#FFB7CB' }),
  cel('M0,-150L-34,-172V-128zM0,-150L34,-172V-128z', '#E8455E'),
  cel(ellipse(0, -150, 9), '#E8455E'),
);
const lawn = stack(
  fill('M-500,-700H500V-430H-500z', '#FFB98A'),
  fill(ellipse(-150, -452, 74), '#FFE9A8'),
  at(cloud('#FFD9C0'), 60, -520, { scale: 1.2 }),
  fill('M-500,-470H500V-410H-500z', '#7FA8D8'),
  line('M-420,-446h90M-120,-440h130M180,-448h100', '#FFFFFF', 5),
  fill('M-500,-420H500V700H-500z', '#9BCF72'),
  [-300, -60, 180, 420].map((y, i) =>
    fill(path`M-500,${y}Q0,${y - 70} 500,${y}V${y + 120}Q0,${y + 50} -500,${y + 120}z`, i % 2 ? '#8CC466' : '#A8D880'),
  ),
  at(tree({ size: 0.8 }), -330, -404),
  at(stallRoof({ width: 330, height: 210 }), 208, -390, { scale: 0.9 }),
  at(table({ width: 260 }), 208, -396, { scale: 0.6 }),
  at(bulbs(760, 50), 0, -350),
  // The seats of those who sprang up, one or the other upset.
  [
    [-176, 116, 0, 0.52],
    [16, 122, -78, 0.52],
    [196, 112, 0, 0.52],
    [-184, -62, 0, 0.48],
    [0, -66, 0, 0.48],
    [180, -60, 74, 0.48],
    [190, 312, 0, 0.56],
    [-180, -240, 0, 0.44],
    [6, -244, 0, 0.44],
    [184, -240, 0, 0.44],
  ].map(([x = 0, y = 0, turn = 0, scale = 1]) => at(seat, x, y, { turn, scale })),
  line(flight, '#FFFFFF', 14, { dash: '2 24', opacity: 0.95 }),
  line(flight, '#FF86AE', 9, { dash: '2 24' }),
);
const cloth = stack(
  cel(
    'M-560,0H560V34q-28,26 -56,0t-56,0t-56,0t-56,0t-56,0t-56,0t-56,0t-56,0t-56,0t-56,0t-56,0t-56,0t-56,0t-56,0t-56,0t-56,0t-56,0t-56,0t-56,0t-56,0z',
    '#FFFDFF',
  ),
);
const peeping = (look: PersonOptions) => head({ ...look, mood: look.mood ?? 'shock' });

/** Under the table, each in a way of their own: some in front, some behind them. */
const UNDER: readonly (readonly [x: number, y: number, scale: number, look: PersonOptions])[] = [
  [262, 1318, 0.44, { sex: 'f', hair: 'bun', outfit: 'flowered', mood: 'shock', pose: 'squat', look: 1 }],
  [536, 1316, 0.44, { hair: 'curly', outfit: 'checked', wears: ['beard'], mood: 'wink', pose: 'squat', look: 1 }],
  [
    806,
    1322,
    0.46,
    { sex: 'f', hair: 'tail', outfit: 'sport', colour: '#5CC94C', mood: 'love', pose: 'squat', look: -1 },
  ],
  [
    176,
    1372,
    0.56,
    {
      hair: 'crew',
      outfit: 'suit',
      wears: [['headband', '#E0453A']],
      mood: 'angry',
      pose: 'squat',
      armsDo: ['ears', 'ears'],
    },
  ],
  [
    400,
    1380,
    0.6,
    {
      as: 'farmer',
      skin: 'tan',
      wears: ['strawHat'],
      mood: 'scared',
      pose: 'squat',
      hugs: prop('watermelon', 130),
      armsDo: ['hug', 'hug'],
    },
  ],
  [
    700,
    1372,
    0.62,
    {
      age: 'child',
      hair: 'fringe',
      outfit: 'dungarees',
      mood: 'laugh',
      pose: 'squat',
      armsDo: ['eat', undefined],
      holds: [prop('shortcake', 80), undefined],
    },
  ],
];

export default pictures('f23253', {
  wall: framed(lawn, -500, -700, 1000, 1400),
  bouquet: prop('bouquet', 210, { turn: -24 }),
  bride: guest('新娘', { ...bride, back: true, armsDo: ['cheer', undefined], shadow: false }),
  veil: stack(
    cel('M-74,-56C-70,-130 70,-130 74,-56C96,40 104,150 112,290H-112C-104,150 -96,40 -74,-56z', '#FFFFFF', {
      inside: line('M-40,-80Q-56,80 -66,290M0,-100V290M40,-80Q56,80 66,290', '#DCD3E6', 5),
    }),
    [-62, -32, 0, 32, 62].map((x) =>
      prop(x % 64 ? 'cherry-blossom' : 'hibiscus', 48, { x, y: -92 + Math.abs(x) * 0.42 }),
    ),
  ),
  host: guest('司仪', {
    outfit: 'tang',
    hair: 'fringe',
    mood: 'calm',
    pose: 'hold',
    holds: [undefined, at(note(['贺词'], { width: 90, height: 100 }), 0, -30)],
  }),
  petalGirl: guest('花童', {
    age: 'child',
    sex: 'f',
    hair: 'twin',
    outfit: 'dress',
    colour: '#FFD95E',
    mood: 'laugh',
    look: -1,
    pose: 'hold',
    holds: [undefined, prop('basket', 110, { y: 20 })],
  }),
  groom: guest('新郎', { ...groom, back: true, armsDo: ['hips', undefined], shadow: false }),
  19: portrait({ as: 'bride', mood: 'laugh', look: 1 }),
  29: portrait({ as: 'groom', mood: 'shy', look: -1 }),
  ...Object.fromEntries(
    Object.entries(GUESTS).flatMap(([id, [look, thing]]) => [
      [id, at(person({ ...look, shadow: false }), 0, 0, { scale: 0.4 })],
      [`on${id}`, guest(texts.names?.[id] ?? '', look)],
      [
        `clue${id}`,
        gap(person({ ...look, shadow: false }), thing, Number(id), anchors(look).eyes, anchors(look).belly),
      ],
    ]),
  ),
  6: at(dog, 0, 0, { scale: 0.5 }),
  on6: rigOf(dog, { idle: 'bounce' }),
  clue6: gap(dog, 'bone', 6, [0, 150], [0, 50]),
  banner: card.plain(
    card.ground('rays', '#8CCB6E'),
    [
      person({ sex: 'f', hair: 'bob', mood: 'scared', look: 1, armsDo: ['cover', 'up'] }),
      36,
      262,
      { scale: 0.56, turn: -14 },
    ],
    [
      person({ hair: 'curly', hairColour: 'red', mood: 'scared', look: -1, armsDo: ['up', 'cover'], colour: C.purple }),
      266,
      262,
      { scale: 0.56, turn: 14 },
    ],
    [person({ hair: 'spiky', mood: 'shock', pose: 'ears', colour: C.blue }), 151, 316, { scale: 0.56 }],
    [prop('bouquet', 104), 151, 44, { turn: 24 }],
  ),

  /** Who wanted it all along. */
  proposal: ownScreen(
    fill('M0,0H1000V800H0z', '#FFB98A'),
    fill(ellipse(330, 660, 120), '#FFE9A8'),
    at(cloud('#FFD9C0'), 240, 560, { scale: 1.3 }),
    fill('M0,760H1000V860H0z', '#7FA8D8'),
    line('M160,800h120M420,820h150M700,796h110', '#FFFFFF', 6),
    fill('M0,850H1000V1750H0z', '#9BCF72'),
    fill('M0,980Q500,900 1000,980V1110Q500,1030 0,1110z', '#A8D880'),
    at(bulbs(800, 60), 500, 540),
  ),
  cake: stack(
    at(peeping({ sex: 'f', hair: 'bob' }), 0, -452, { scale: 0.5 }),
    at(cakeTier(170, 110, '#FFFFFF', '#FFB7CB'), 0, -330),
    at(peeping({ ...LOOKS.zhongLi, wears: ['strawHat'] }), -84, -352, { scale: 0.5 }),
    at(peeping({ hair: 'mohawk', hairColour: 'red', wears: ['sunglasses'] }), 92, -340, { scale: 0.5 }),
    at(cakeTier(290, 150, '#FFD9E6'), 0, -180),
    at(cakeTier(410, 180, '#FFB7CB'), 0, 0),
  ),
  maid: guest('端盘妹', {
    sex: 'f',
    hair: 'twin',
    outfit: 'waiter',
    mood: 'happy',
    side: 'right',
    pose: 'propose',
    holds: [undefined, stack(cel(ellipse(36, -12, 70, 13), '#D8D3E6'), prop('bouquet', 120, { x: 66, y: -66 }))],
  }),
  cook: guest('蛋糕师', { as: 'cook', weight: 0.7, mood: 'love', look: -1, pose: 'cheeks' }),
  pair: creature('新人', embrace({ ...groom, mood: 'happy' }, { ...bride, mood: 'happy' })),
  below: stack(
    fill('M0,1150H1000V1400H0z', '#6FA552'),
    UNDER.map(([x, y, scale, look]) => at(person({ shadow: false, ...look }), x, y, { scale })),
    at(onFeet(prop('dog', 130)), 560, 1360),
    cel('M-40,1084H1040V1150H-40z', '#FFFDFF', { line: 6 }),
    at(cloth, 500, 1146),
    at(onFeet(prop('clinking-glasses', 84)), 806, 1130),
    at(onFeet(prop('shortcake', 80)), 186, 1128),
    at(onFeet(prop('bottle-with-popping-cork', 96)), 700, 1124),
  ),
});
