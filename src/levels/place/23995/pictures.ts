/** An exhibition in a school corridor: everybody comes in their best clothes and recognises the others. */
import {
  at,
  C,
  type CastName,
  card,
  cast,
  cel,
  type Drawing,
  type Dressed,
  dressUp,
  ellipse,
  head,
  LOOKS,
  line,
  live,
  type PersonOptions,
  type Place,
  path,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/** Five frames, and what he found fitting behind each of them. */
const BEHIND: readonly (readonly [frame: string, paper: string, thing: Drawing])[] = [
  [
    '#D9974A',
    '#FFFBEF',
    stack(prop('house', 70, { x: 104, y: -150, line: 0 }), prop('coin', 40, { x: -108, y: -160, line: 0 })),
  ],
  [
    '#5B7FD0',
    '#E9F3FF',
    stack(prop('sun', 60, { x: 104, y: -152, line: 0 }), prop('clapping-hands', 46, { x: -108, y: -120, line: 0 })),
  ],
  ['#E8455E', '#FFF0F5', stack([-110, 112].map((x, i) => prop('rose', 52, { x, y: -150 + i * 60, line: 0 })))],
  [
    '#6E5A8C',
    '#E4DFF2',
    stack(
      prop('crescent-moon', 60, { x: 106, y: -150, line: 0 }),
      prop('magnifying-glass-tilted-left', 54, { x: -106, y: -60, line: 0 }),
    ),
  ],
  [
    '#5CB86A',
    '#F1FBE8',
    stack(prop('sunflower', 64, { x: 108, y: -60, line: 0 }), prop('sun', 54, { x: -104, y: -156, line: 0 })),
  ],
];
const frame = ([wood, paper, thing]: (typeof BEHIND)[number]) =>
  stack(
    cel(roundRect(-178, -226, 356, 420, 10), wood),
    cel(roundRect(-154, -202, 308, 372, 4), paper, {
      inside: stack(line('M-140,150q20,-14 40,0t40,0t40,0t40,0t40,0t40,0t40,0', '#8FD06A', 14), thing),
    }),
  );
/** From corridor to corridor: at noon, on the podium, in class, by torchlight, under the stairs. */
const WALLS: readonly Place[] = [
  place('schoolCorridor', { things: 'furniture' }),
  place('schoolYard', { things: 'furniture' }),
  place('classroom.rows', { things: 'furniture', wall: '#F7E3E8' }),
  place('schoolCorridor', { time: 'dark', lamp: [380, 430] }),
  place('stairs.flight', { things: 'furniture', time: 'evening' }),
];
/** As a boy of eight sees them: all eyes and colour. */
const drawn = (look: PersonOptions): Dressed => ({
  outfit: 'tee',
  wears: [],
  shadow: false,
  skin: '#FFD9B8',
  face: { eyes: 'wide', mouth: 'laugh', lift: 10 },
  beams: 'laugh',
  ...look,
});
const curls = stack(
  [
    [-58, 6],
    [-50, -26],
    [-28, -48],
    [0, -56],
    [28, -48],
    [50, -26],
    [58, 6],
  ].map(([x = 0, y = 0]) =>
    stack(cel(ellipse(x, y, 21), '#D9583B'), line(path`M${x - 10},${y}q10,-14 18,0q-6,10 -12,2`, '#A83A28', 4)),
  ),
);
const sign = stack(
  line('M0,0V60', '#3D2436', 10),
  line('M0,0V60', '#C98A4E', 5),
  cel(roundRect(-52, -38, 104, 44, 6), C.yellow),
  at(words('好商量', 30), 0, -15),
);
const brush = stack(
  cel(roundRect(-9, -4, 18, 50, 6), C.blue),
  cel('M-15,-4H15Q18,-34 0,-40Q-18,-34 -15,-4z', '#5A3A2C'),
);
const felt = cel('M-62,14Q-66,-40 0,-44T62,14Q0,-4 -62,14z', '#6E6A8C', {
  inside: line('M-64,2Q0,-16 64,2', '#43365C', 8),
});
const tie = stack(
  cel('M-8,-4H8L5,10H-5z', C.red, { line: 3.5 }),
  cel('M-5,10H5L11,52L0,64L-11,52z', C.red, { line: 3.5 }),
);
const ledger = stack(cel(roundRect(-28, -34, 56, 68, 5), C.green), at(words('账', 30, { colour: '#FFFFFF' }), 0, 0));

const FIVE: readonly (readonly [CastName, PersonOptions])[] = [
  ['heManyi', { armsDo: [undefined, 'point'], look: 1 }],
  ['boss', { armsDo: ['point'], look: -1 }],
  ['landlady', { mood: 'doubt', pose: 'hips' }],
  ['duanAn', { armsDo: [undefined, 'point'], look: 1 }],
  ['grandpa', { armsDo: ['point'], look: -1 }],
];
/** Each of them points at somebody else's. */
const allFive = at(
  scene(
    place('schoolCorridor', { things: 'none' }),
    ...FIVE.map(([name], i) => {
      const [wood, paper] = BEHIND[(i + 2) % 5] ?? ['', ''];
      const face_ = head({ ...LOOKS[name], skin: '#FFD9B8', face: { eyes: 'wide', mouth: 'laugh', lift: 10 } });
      return stack(
        cel(roundRect(84 + i * 170, 110, 152, 170, 8), wood),
        cel(roundRect(96 + i * 170, 122, 128, 146, 4), paper),
        at(face_, 160 + i * 170, 196, { scale: 0.78 }),
      );
    }),
    ...FIVE.map(([name, look], i) => put(cast(name, { mood: 'laugh', ...look }), 160 + i * 170, 740, { scale: 0.86 })),
  ),
  0,
  0,
  { scale: 0.75 },
);

export default pictures('f23995', {
  ...Object.fromEntries(WALLS.map((where, i) => [`bg${i}`, scene(where)])),
  ...Object.fromEntries(BEHIND.map((look, i) => [`frame${i}`, frame(look)])),
  ...dressUp('p0', '画', drawn({ sex: 'f', hair: 'none', weight: 0.6 }), {
    23: ['hair', at(curls, 0, 38)],
    24: ['leftHand', ledger],
    25: { outfit: 'granny', colour: '#5CC94C' },
  }),
  ...dressUp('p1', '画', drawn({ hair: 'none', outfit: 'suit', weight: 1 }), {
    26: ['neck', at(tie, 0, 8)],
    27: ['rightHand', prop('microphone', 56)],
    28: ['leftHand', at(sign, -10, -20)],
  }),
  ...dressUp('p2', '画', drawn({ sex: 'f', hair: 'wavy', outfit: 'dress', colour: '#E8455E' }), {
    29: 'flower',
    30: ['scarf', '#FF5D7E'],
    31: ['leftHand', prop('folding-hand-fan', 66)],
    32: ['rightHand', prop('mirror', 60)],
  }),
  ...dressUp(
    'p3',
    '画',
    drawn({ hair: 'short', hairColour: 'brown', outfit: 'suit', colour: '#C98A4E', legs: '#7A4632' }),
    { 33: ['cap', '#8A5A3C'], 34: ['mouth', at(brush, 0, 6, { turn: 90, scale: 0.8 })] },
  ),
  ...dressUp('p4', '画', drawn({ age: 'old', hair: 'curly', hairColour: 'white', outfit: 'vest' }), {
    36: ['hair', at(felt, 0, 30)],
    37: ['rightHand', prop('hot-beverage', 52)],
  }),
  35: prop('footprints', 60),
  fang: live('landlady', { mood: 'doubt', pose: 'hips', look: -1 }),
  hao: live('boss', { mood: 'shock', look: -1, holds: [prop('microphone', 56)] }),
  he: live('heManyi', { mood: 'smug', pose: 'crossed', look: -1 }),
  duan: live('duanAn', { mood: 'doubt', pose: 'squat', look: -1, holds: [prop('flashlight', 60, { flip: true })] }),
  ye: live('grandpa', { mood: 'happy', pose: 'wave', look: -1, holds: [undefined, prop('hammer', 62)] }),
  all: allFive,
  banner: card.plain(
    '#F2D9A8',
    [cel(roundRect(-74, -70, 148, 140, 8), '#D9974A'), 96, 92],
    [cel(roundRect(-60, -56, 120, 112, 4), '#FFFBEF'), 96, 92],
    [
      stack(head({ sex: 'f', hair: 'none', face: { eyes: 'wide', mouth: 'laugh' } }), at(curls, 0, -34)),
      96,
      104,
      { scale: 0.62 },
    ],
    [head({ ...LOOKS.landlady, mood: 'doubt', look: -1 }), 232, 112, { scale: 0.9 }],
  ),
});
