/** A bare hill after the rain, three muddy children, and what they have watered since breakfast. */
import {
  at,
  bust,
  C,
  card,
  cel,
  ellipse,
  fill,
  guest,
  line,
  note,
  path,
  pictures,
  place,
  prop,
  puddle,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const MUD = '#9A6A42';
const spots = fill(ellipse(-30, -4, 8, 6) + ellipse(-20, 12, 5) + ellipse(28, 8, 9, 7) + ellipse(6, -22, 6, 4), MUD);
const twig = stack(
  line('M0,40Q-6,-10 10,-54', '#7A5A34', 7),
  [-40, -22, -4, 14].map((y, i) =>
    cel(
      path`M${4 - y / 12},${y}q${i % 2 ? 26 : -26},-12 ${i % 2 ? 34 : -34},8q${i % 2 ? -20 : 20},10 ${i % 2 ? -34 : 34},-8z`,
      '#8CC85A',
      { line: 3.5 },
    ),
  ),
);
const tag = stack(
  line('M-4,-6L-34,12', '#7A5A34', 4),
  at(note(['柳树苗', '怕渴'], { width: 84, height: 56, turn: 6 }), 22, 24),
);
/** On the tip of its blade; 300 high. */
const spade = stack(
  cel(roundRect(-9, -270, 18, 190, 5), '#C98A4E'),
  cel('M-40,-300H40L28,-262H-28z', '#E0453A', { inside: fill('M-16,-288H16L12,-274H-12z', '#FBE3D0') }),
  cel('M-46,-112Q0,-124 46,-112V-50Q40,-14 0,4Q-40,-14 -46,-50z', '#AEB6CC', {
    inside: line('M0,-108V-40', '#7F88A6', 7),
  }),
);
const mound = stack(
  cel('M-190,60Q-150,-30 -104,-74Q-60,-128 -10,-126Q50,-130 96,-76Q150,-30 196,60z', '#BC8A5C', {
    inside: fill(
      [-120, -70, -30, 30, 74, 110, -6]
        .map((x, i) => ellipse(x, [10, -30, 20, -46, 6, -10, -84][i] ?? 0, 13, 9))
        .join(''),
      '#96683F',
    ),
  }),
  [
    [-128, -40],
    [104, -60],
    [-54, -104],
  ].map(([x = 0, y = 0]) => line(path`M${x},${y}l-9,-22M${x},${y}l2,-28M${x},${y}l13,-20`, '#5CA84A', 6)),
);
const SOIL = '#D9B07A';
/** Bald as a head: it even has wrinkles. */
const hill = stack(
  cel(ellipse(0, 720, 570, 700), SOIL, { shift: [0, 16], shade: '#C59660' }),
  line('M-150,120Q0,84 170,124M-190,176Q0,134 200,184', '#BF9059', 8),
  line('M-300,170Q-270,124 -226,96', '#F2D6A8', 16),
);
const WATER = '#7CC4EE';
/** What was a playground this morning. */
const pool = stack(
  cel(ellipse(0, 0, 190, 54), WATER, { inside: line('M-120,-8h60M20,16h80M-40,34h50', '#CDEBFA', 6) }),
  line('M36,4V-126', '#3D2436', 20),
  line('M36,4V-126', '#8A8FA8', 11),
  at(
    stack(
      cel(roundRect(-30, -232, 132, 84, 8), '#FFFFFF', { inside: line('M16,-206h40v36h-40z', '#E0453A', 6) }),
      line('M10,-150H62', '#E0453A', 9),
      line('M14,-146L24,-112H48L58,-146M30,-146V-112M44,-146V-112', '#FFFFFF', 4),
    ),
    0,
    50,
  ),
);
const PLAIT = '#4A3550';
/** Strands of a plait along a way. */
const strands = (places: readonly (readonly [number, number])[]) =>
  stack(
    places.map(([x, y], i) => at(cel(ellipse(0, 0, 17, 13), PLAIT, { line: 4 }), x, y, { turn: i % 2 ? 16 : -16 })),
  );
const plait = strands(
  Array.from({ length: 10 }, (_, i) => [i * 22 - 99, Math.sin((i / 9) * Math.PI) * 30 + 40 - i * 9] as const),
);
const coil = stack([-22, 0, 22].map((y) => strands([-26, -9, 9, 26].map((x) => [x, y + x * 0.2] as const))));

const school = stack(
  cel('M-150,0V-110H150V0z', '#FBE9C8', {
    inside: fill([-110, -50, 26, 84].map((x) => roundRect(x, -84, 34, 44, 5)).join(''), '#8FB8D8'),
  }),
  cel('M-172,-106L0,-182L172,-106z', '#E0695A'),
  at(words('小学', 36, { colour: '#FFFFFF', line: 4 }), 0, -128),
  at(prop('duck', 66), 96, -172),
);
/** The hilltop from near, over what was a valley this morning. */
const top = stack(
  fill('M-520,-90H520V900H-520z', WATER),
  line('M-480,10h90M-140,-50h60M130,-10h80M300,60h100M380,-40h70M-440,160h50', '#CDEBFA', 8),
  cel(ellipse(0, 940, 660, 720), SOIL, { shift: [0, 16], shade: '#C59660' }),
  line('M-120,330Q40,300 200,334M-60,390Q60,364 190,396', '#BF9059', 8),
);
/** What it has grown, hour by hour. */
const stake = stack(
  cel(roundRect(-13, -540, 26, 550, 5), '#B9784A'),
  (
    [
      ['九点', -270],
      ['十点', -342],
      ['十一点', -414],
    ] as const
  ).map(([hour, y]) =>
    stack(
      line(path`M-16,${y}h40`, '#3D2436', 8),
      at(stack(cel(roundRect(-46, -21, 92, 42, 7), '#FFFDF4', { line: 4 }), words(hour, 27)), 72, y),
    ),
  ),
  at(stack(cel(roundRect(-92, -42, 184, 84, 10), '#FFE08A'), words('柳树', 58)), 0, -548, { turn: -4 }),
);
const poured = stack(
  line('M-34,-6Q-96,-20 -122,70', '#3D2436', 34),
  line('M-34,-6Q-96,-20 -122,72', WATER, 25),
  line('M-40,-8Q-92,-20 -116,60', '#CDEBFA', 6),
  prop('bucket', 96, { turn: -84 }),
);
const ruler = stack(
  cel(roundRect(-13, -150, 26, 300, 4), '#FFD84D'),
  line(Array.from({ length: 14 }, (_, i) => path`M-10,${i * 20 - 130}h${i % 2 ? 9 : 14}`).join(''), '#3D2436', 4),
);
const kid = { age: 'child', boots: '#5C8F4E' } as const;
const GIRL = { ...kid, sex: 'f', hair: 'twin', outfit: 'dungarees', colour: '#FFCB3D' } as const;
const LOLLY = { ...kid, sex: 'f', hair: 'bob', hairColour: 'brown', outfit: 'kid', colour: '#FF86AE' } as const;
const BOY = { ...kid, hair: 'fringe', outfit: 'school', wears: ['glasses'] } as const;
const HILL = place('hill', { size: 'full', without: ['tree', 'sapling', 'fence'], things: 'none' });
const hole = (y: number) => at(stack(cel('M-13,-8L-4,-14L8,-9L14,0L6,11L-9,9z', '#FBCBA6', { line: 3.5 })), 0, y);
const patch = (y: number, turn: number) => prop('adhesive-bandage', 38, { y, turn, line: 3.5 });

export default pictures('f21831', {
  bg: scene(HILL),
  braid: repaired(
    '小辫子',
    { ...GIRL, mood: 'happy', look: 1 },
    {},
    { leaf: ['hair', prop('maple-leaf', 62, { turn: 20, y: 22 }), false], tag: ['mouth', tag, false] },
  ),
  lolly: repaired(
    '棒棒糖',
    { ...LOLLY, mood: 'happy' },
    {},
    {
      mud: ['face', spots, false],
      cheeks: [
        'mouth',
        stack(
          [-38, 38].map((x) => cel(ellipse(x, -6, 21, 19), '#FBCBA6', { line: 3.5 })),
          [-38, 38].map((x) => fill(ellipse(x, -2, 11, 7), '#FF9A9A', { opacity: 0.7 })),
        ),
        false,
      ],
      lollipop: ['mouth', prop('lollipop', 76, { turn: 150, y: 26 }), false],
      twig: ['leftHand', false, at(twig, -4, -36, { turn: -16 })],
    },
  ),
  glasses: repaired(
    '眼镜',
    { ...BOY, mood: 'smug', look: -1 },
    {
      head: [{ mood: 'shock', turns: 'left' }],
      leftArm: [{ holds: hole(-34) }, { holds: patch(-34, 70) }, { pose: 'cheer', holds: patch(32, 80) }],
    },
    { bucket: ['rightHand', false, prop('bucket', 92, { y: 40 })] },
  ),
  twig,
  branch: stack(
    line('M-46,40Q-20,0 6,-8Q30,-20 44,-50M6,-8Q14,14 34,24', '#7A5A34', 10),
    line('M-10,4q-18,-22 0,-30t10,24q-20,10 -24,-8', '#43304A', 8),
    prop('leaf-fluttering-in-wind', 40, { x: 44, y: -44, line: 3.5 }),
  ),
  spade,
  mound,
  hill,
  pool,
  plait,
  coil,
  boot: prop('hiking-boot', 84, { turn: -8 }),
  duck: prop('duck', 84),
  grown: scene(HILL),
  school,
  top,
  stake,
  foot: puddle(250),
  measures: guest('小辫子', {
    ...GIRL,
    mood: 'laugh',
    armsDo: [undefined, { to: [94, 170] }],
    holds: [undefined, at(ruler, 12, 0)],
  }),
  waves: guest('棒棒糖', {
    ...LOLLY,
    mood: 'laugh',
    armsDo: ['hips', { to: [84, 196] }],
    holds: [undefined, at(stack(twig, at(note(['树苗'], { width: 88, height: 50 }), 52, -22)), 6, -36, { turn: 12 })],
  }),
  pours: guest('眼镜', {
    ...BOY,
    mood: 'happy',
    armsDo: [{ to: [-64, 176] }, { to: [-30, 130] }],
    holds: [at(poured, -10, 0), undefined],
  }),
  bag: prop('backpack', 124),
  towel: stack(cel(roundRect(-42, -24, 84, 48, 10), '#FFFFFF', { inside: line('M-30,-22v44M30,-22v44', C.blue, 7) })),
  bucket: prop('bucket', 104),
  plaster: prop('adhesive-bandage', 84, { turn: -20 }),
  banner: card.plain(
    card.ground('plain', '#9ED8F5'),
    [fill(ellipse(151, 320, 260, 180), SOIL), 0, 0],
    [spade, 151, 160, { scale: 0.46 }],
    [mound, 151, 150, { scale: 0.56 }],
    [poured, 248, 44, { scale: 0.8 }],
    [bust({ ...GIRL, mood: 'happy', look: 1 }, 60), 46, 190, { scale: 0.5 }],
    [bust({ ...LOLLY, mood: 'shock', look: -1 }, 60), 262, 190, { scale: 0.5 }],
  ),
});
