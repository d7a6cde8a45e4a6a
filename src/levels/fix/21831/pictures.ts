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
  plaque,
  prop,
  puddle,
  repaired,
  rod,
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
const FLOOD = '#4FA4DA';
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

/** As much of it as still looks out. */
const school = stack(
  cel('M-150,20V-70H150V20z', '#FBE9C8', {
    inside: fill([-110, -50, 26, 84].map((x) => roundRect(x, -44, 34, 60, 5)).join(''), '#8FB8D8'),
  }),
  cel('M-176,-66L0,-146L176,-66z', '#E0695A'),
  at(words('小学', 36, { colour: '#FFFFFF', line: 4 }), 0, -90),
  at(prop('duck', 70), 92, -132),
  fill('M-210,8q26,-16 52,0t52,0t52,0t52,0t52,0t52,0t52,0t52,0V50H-210z', FLOOD),
  line('M-196,8q20,-12 40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0M-150,34h90M20,36h120', '#CDEBFA', 6),
);
/** The hilltop from near: an island in what was a valley this morning. */
const top = stack(
  fill('M-520,-56Q-400,-120 -270,-76Q-120,-130 40,-74Q200,-128 330,-78Q430,-112 520,-70V0H-520z', '#7DBB6E'),
  fill('M-520,-50H520V900H-520z', FLOOD),
  line('M-140,-20h60M130,0h80M290,60h90M330,-22h80M-440,130h50M-380,190h70', '#A9DBF5', 7),
  cel(ellipse(0, 960, 640, 740), SOIL, { shift: [0, 16], shade: '#C59660' }),
  line('M-420,400Q-230,206 -60,190M430,408Q260,222 130,196', '#F2FAFF', 9),
  line('M40,470Q160,444 260,476M90,530Q160,510 230,530', '#BF9059', 8),
);
/** What it has grown, hour by hour. */
const stake = stack(
  rod('M0,10V-590', '#FFD84D', 20),
  line(Array.from({ length: 19 }, (_, i) => path`M-8,${i * -30 - 20}h${i % 2 ? 9 : 16}`).join(''), '#3D2436', 4),
  (
    [
      ['九点', -330],
      ['十点', -430],
      ['十一点', -530],
    ] as const
  ).map(([hour, y]) => at(plaque(hour, 30), 66, y)),
);
/** The one that was to be planted, roots and all. */
const sapling = stack(
  line('M0,60Q-20,80 -34,118M0,60Q2,90 -4,126M0,60Q18,80 34,112M-14,88l-22,2M16,84l20,0', '#7A5A34', 7),
  rod('M0,70Q-10,-40 6,-170', '#A3784A', 13),
  [-160, -120, -84, -46, -8].map((y, i) =>
    cel(
      path`M0,${y}q${i % 2 ? 34 : -34},-34 ${i % 2 ? 78 : -78},-4q${i % 2 ? -30 : 30},34 ${i % 2 ? -78 : 78},4z`,
      '#8CC85A',
    ),
  ),
  cel('M4,-160q-30,-40 4,-84q32,44 -4,84z', '#A6DC6C'),
);
const poured = stack(
  line('M-34,-6Q-96,-20 -122,70', '#3D2436', 34),
  line('M-34,-6Q-96,-20 -122,72', WATER, 25),
  line('M-40,-8Q-92,-20 -116,60', '#CDEBFA', 6),
  prop('bucket', 96, { turn: -84 }),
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
    { ...GIRL, mood: 'happy', look: 1, pose: 'hips', tilt: 9 },
    {},
    { leaf: ['hair', prop('maple-leaf', 62, { turn: 20, y: 22 }), false], tag: ['mouth', tag, false] },
  ),
  lolly: repaired(
    '棒棒糖',
    { ...LOLLY, mood: 'happy', armsDo: [undefined, 'hips'] },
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
  boot: stack(fill(ellipse(4, 52, 70, 16), '#B98D58'), prop('hiking-boot', 118)),
  duck: prop('duck', 84),
  grown: scene(HILL),
  school,
  top,
  stake,
  foot: puddle(250),
  measures: guest('小辫子', {
    ...GIRL,
    mood: 'laugh',
    look: 1,
    pose: 'sit',
    armsDo: ['wave', { to: [92, 170] }],
    holds: [undefined, prop('pencil', 64, { turn: 60 })],
  }),
  finds: guest('棒棒糖', {
    ...LOLLY,
    mood: 'shock',
    look: 1,
    armsDo: [undefined, { to: [112, 190] }],
    holds: [undefined, at(sapling, 4, -20, { turn: 20, scale: 0.78 })],
  }),
  pours: guest('眼镜', {
    ...BOY,
    mood: 'happy',
    armsDo: [{ to: [-64, 176] }, { to: [-30, 130] }],
    holds: [at(poured, -10, 0), undefined],
  }),
  bag: stack(fill(ellipse(4, 60, 74, 16), '#B98D58'), prop('backpack', 128)),
  towel: stack(cel(roundRect(-42, -24, 84, 48, 10), '#FFFFFF', { inside: line('M-30,-22v44M30,-22v44', C.blue, 7) })),
  bucket: stack(fill(ellipse(6, 50, 64, 15), '#B98D58'), prop('bucket', 108)),
  plaster: prop('adhesive-bandage', 66, { turn: -34 }),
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
