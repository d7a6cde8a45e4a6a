/** An exhibition in a school corridor: everybody comes in their best clothes and recognises the others. */
import {
  at,
  C,
  card,
  cel,
  type Dressed,
  dressUp,
  ellipse,
  head,
  LOOKS,
  line,
  live,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const frame = stack(
  cel(roundRect(-178, -226, 356, 420, 10), '#D9974A'),
  cel(roundRect(-154, -202, 308, 372, 4), '#FFFBEF', {
    inside: stack(
      line('M-140,150q20,-14 40,0t40,0t40,0t40,0t40,0t40,0t40,0', '#8FD06A', 14),
      prop('sun', 60, { x: 104, y: -152, line: 0 }),
      line('M-130,-160q10,-12 20,0q10,-12 20,0M-60,-176q10,-12 20,0q10,-12 20,0', '#7FC8F2', 7),
    ),
  }),
);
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

export default pictures('f23995', {
  ...Object.fromEntries(
    [0, 1, 2, 3, 4].map((i) => [
      `bg${i}`,
      scene(
        place('schoolCorridor', { things: 'none', wall: ['#E8F0DC', '#F7E3D0', '#E3E8F7', '#F3E0EC', '#E0F0EC'][i] }),
      ),
    ]),
  ),
  frame,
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
  hao: live('boss', { mood: 'shock', look: -1 }),
  he: live('heManyi', { mood: 'smug', pose: 'crossed', look: -1 }),
  duan: live('duanAn', { mood: 'doubt', pose: 'think', look: -1 }),
  ye: live('grandpa', { mood: 'happy', look: -1 }),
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
