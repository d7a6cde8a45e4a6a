/** Behind the door of a flat at one in the morning; a monster has come home from work. */
import {
  at,
  C,
  card,
  cel,
  centred,
  clothes,
  ellipse,
  fill,
  fit,
  flatDoor,
  fridge,
  guest,
  headOf,
  LOOKS,
  line,
  live,
  path,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const fur = '#7FB86A';
const jaws = stack(
  cel('M-58,-12Q0,-34 58,-12Q54,38 0,42T-58,-12z', '#A5243A'),
  cel('M-42,-17l11,22l11,-25zM-8,-23l9,24l10,-24zM24,-20l9,22l10,-18z', '#FFFDF4', { line: 3 }),
  cel('M-26,37l9,-18l10,20zM8,39l10,-20l8,17z', '#FFFDF4', { line: 3 }),
);
const eye = stack(
  cel(ellipse(0, 0, 30, 26), '#FFF27A'),
  fill(ellipse(0, 0, 8, 20), '#3D2436'),
  line('M-30,-8Q0,-40 30,-8', '#4F7F42', 9),
);
const plaster = stack(
  cel('M-82,-30L-44,-36L-38,2L-56,30L-80,12z', '#E9E4D8', { inside: line('M-70,-20L-58,-2L-66,10', '#B9B0A0', 4) }),
  cel('M82,-30L44,-36L38,2L56,30L80,12z', '#E9E4D8', { inside: line('M70,-20L58,-2L66,10', '#B9B0A0', 4) }),
);
const snout = cel('M-14,-20Q0,-30 14,-20Q34,10 20,22Q0,34 -20,22Q-34,10 -14,-20z', '#5F9A4E', {
  inside: fill(ellipse(-8, 16, 4, 5) + ellipse(8, 16, 4, 5) + ellipse(12, -6, 5), '#3D5F36'),
});
const mane = cel(
  'M-96,70L-124,20L-100,16L-130,-40L-92,-34L-104,-92L-62,-70L-50,-120L-14,-84L12,-128L34,-84L76,-112L78,-62L118,-76L102,-26L134,-20L106,22L126,40L96,70Q92,-20 40,-34Q-10,-20 -50,-34Q-92,-14 -96,70z',
  '#7A4FC0',
);
const ball = cel(ellipse(0, 0, 30), '#F2A6BC', { inside: line('M-30,0Q0,14 30,0', '#C96F8A', 4) });
const tail = cel('M20,-76Q90,-60 104,-16Q120,-60 150,-70Q150,10 96,14Q50,14 20,-40z', fur, {
  inside: line('M54,-50l10,18M80,-34l4,18', '#4F7F42', 6),
});
const cupboard = (open: boolean, width: number, height: number) =>
  stack(
    cel(roundRect(-width / 2, -height / 2, width, height, 8), '#C9935E'),
    open
      ? fill(roundRect(-width / 2 + 10, -height / 2 + 10, width - 20, height - 20, 4), '#4A3040')
      : stack(
          line(path`M0,${-height / 2 + 8}V${height / 2 - 8}`, '#3D2436', 5),
          line('M-14,-8V12M14,-8V12', '#3D2436', 8),
        ),
  );
/** The fur has caught fire: soot on the mask, smoke over the mane. */
const soot = stack(
  fill(
    ellipse(-34, -14, 22, 14) + ellipse(30, 6, 26, 15) + ellipse(-16, 26, 20, 10) + ellipse(24, -32, 16, 10),
    '#3D3440',
    { opacity: 0.82 },
  ),
  fill(
    ellipse(-40, -104, 26, 20) + ellipse(-10, -128, 32, 25) + ellipse(34, -112, 28, 21) + ellipse(8, -164, 24, 18),
    '#6B6070',
    {
      opacity: 0.85,
    },
  ),
);
const masked = { skin: '#9CCF7A', outfit: 'onesie', colour: fur } as const;

export default pictures('f22096', {
  bg: scene(
    place('livingRoom.hall', {
      size: 'full',
      things: 'furniture',
      time: 'night',
      without: ['door', 'mat', 'coats', 'shoes', 'console', 'telephone', 'mirror'],
    }),
  ),
  ke: repaired(
    'xuKe',
    { face: { eyes: 'half' } },
    { whole: [masked, { outfit: 'onesie', colour: fur }, { outfit: 'pyjamas', colour: '#FFB8CC' }] },
    {
      tail: ['feet', tail, false],
      pads: ['neck', stack(at(ball, -74, 30), at(ball, 74, 30)), false],
      plaster: ['face', plaster, false],
      jaws: ['mouth', jaws, false],
      wig: ['hair', at(mane, 0, 30), false],
      eye: ['eyes', at(eye, 0, -50), false],
      nose: ['face', at(snout, 0, 6), false],
      soot: ['face', false, soot],
    },
  ),
  /** The head that she is paid for. */
  mask: stack(at(mane, 0, 10), cel(ellipse(0, 4, 66, 62), '#9CCF7A'), at(eye, 0, -22), at(jaws, 0, 30, { scale: 0.8 })),
  mane,
  snout,
  nuo: live('chengNuo', { mood: 'doubt' }),
  kid: guest('小邻居', {
    age: 'child',
    hair: 'crew',
    outfit: 'pyjamas',
    mood: 'shy',
    holds: [undefined, prop('teddy-bear', 84)],
  }),
  door: flatDoor({ width: 150, height: 290, colour: '#3F7F9F', leaf: 'shut' }),
  door2: flatDoor({ width: 150, height: 290, colour: '#3F7F9F', leaf: 'open', inside: '#CFC6DE' }),
  low: cupboard(false, 140, 110),
  low2: cupboard(true, 140, 110),
  high: cupboard(false, 150, 110),
  high2: cupboard(true, 150, 110),
  fridge: fridge({ width: 110, height: 220 }),
  fridge2: fridge({ width: 110, height: 220, open: true }),
  sprinkler: stack(
    cel(roundRect(-34, -34, 68, 18, 6), '#D9DEEA'),
    line('M0,-16V8', '#3D2436', 14),
    cel('M-26,8H26L16,24H-16z', C.red),
  ),
  rain: line(
    Array.from({ length: 22 }, (_, i) => path`M${-110 + i * 10},${-130 + ((i * 61) % 190)}v54`).join(''),
    '#8FD8F2',
    7,
  ),
  shaker: stack(
    line('M60,-190V0M60,-186H0', '#3D2436', 20),
    line('M60,-188V0M58,-186H2', '#C9CEDF', 9),
    cel(roundRect(-90, -16, 180, 40, 16), '#5B5F86'),
    at(words('抖抖机', 24, { colour: '#FFFFFF' }), 0, 5),
  ),
  rag: cel('M-42,-22Q-12,-38 8,-24T44,-20L40,22Q12,36 -8,24T-42,28z', '#8FB3D9', {
    inside: line('M-40,-4Q-10,-16 8,-4T42,0M-40,14Q-10,2 8,12T42,14', '#FFFFFF', 6),
  }),
  pliers: at(prop('clamp', 80), 0, 0),
  shovel: prop('shovel', 92),
  dryer: stack(
    cel('M-10,6L0,52H24L20,6z', '#5B4FA8'),
    cel('M-50,-22L-40,-26H24Q46,-22 46,-4T24,16H-40L-50,12z', '#8E7BE8'),
    cel(ellipse(24, -5, 12, 13), '#C9B5FF', { line: 4 }),
  ),
  broom: prop('broom', 110),
  lighter: stack(
    cel(roundRect(-18, -12, 36, 54, 6), C.orange),
    cel(roundRect(-14, -26, 28, 16, 3), '#C9CEDF'),
    prop('fire', 30, { y: -42 }),
  ),
  clothes: fit(clothes({ sex: 'f', outfit: 'pyjamas', colour: '#FFB8CC' }), 90, 100),
  scissors: prop('scissors', 76),
  noodles: prop('steaming-bowl', 80),
  ball,
  banner: card.plain(
    card.ground('night', '#4A3A88'),
    [centred(headOf({ ...LOOKS.xuKe, skin: '#9CCF7A', mood: 'sleep' })), 130, 110],
    [jaws, 130, 146],
    [prop('shovel', 110, { turn: 20 }), 244, 106],
  ),
});
