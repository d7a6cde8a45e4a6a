/** A packing room in late autumn; three old masters, one of them since dawn. */
import {
  at,
  burst,
  card,
  cel,
  centred,
  ellipse,
  fill,
  flatIron,
  headOf,
  LOOKS,
  line,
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

const cake = (size = 1) =>
  at(
    stack(
      cel(ellipse(0, 0, 28, 17), '#D9692E'),
      fill(ellipse(-4, -3, 18, 8), '#FFF3E4', { opacity: 0.75 }),
      cel(path`M-9,-12Q0,-24 9,-12Q0,-6 -9,-12z`, '#7FA34F', { line: 3 }),
    ),
    0,
    0,
    { scale: size },
  );
const belt = stack(
  cel(roundRect(-410, -22, 820, 92, 20), '#6C7391', {
    inside: stack(
      fill(roundRect(-410, -22, 820, 26, 0), '#868EAF'),
      [-340, -220, -100, 20, 140, 260].map((x) => cel(ellipse(x + 40, 42, 16), '#B9C0D8', { line: 3.5 })),
    ),
  }),
  [-240, 240].map((x) => cel(roundRect(x - 16, 70, 32, 90, 4), '#4F5674')),
);
const spill = stack(
  [-64, -24, 10, 46, 76].map((x, i) => at(cake(0.9), x, [0, -16, 6, -20, 4][i] ?? 0, { turn: i * 24 - 40 })),
);
const apron = (size: number) =>
  at(
    stack(
      line('M-26,-44Q0,-76 26,-44M-46,0h-22M46,0h22', '#8A5A3C', 7),
      cel('M-26,-46H26L34,-8L50,10L42,62H-42L-50,10L-34,-8z', '#E9A23B', { inside: at(cake(0.7), 0, 22) }),
    ),
    0,
    0,
    { scale: size },
  );
const overall = stack(
  cel('M-40,-46L-12,-56H12L40,-46L66,-10L46,6L38,-6V62H-38V-6L-46,6L-66,-10z', '#5C9BD6', {
    inside: line('M0,-54V62M14,-16h16v14h-16z', '#3D74AC', 5),
  }),
);
const bar = stack(line('M-6,-64V30Q-6,52 14,50', '#3D2436', 17), line('M-6,-64V30Q-6,52 14,50', '#E0453A', 9));
const lapel = stack(
  cel('M-6,-40L34,-30L22,34L-6,44z', '#7FB4E6', { line: 4 }),
  [-20, 2, 24].map((y) => cel(ellipse(12, y, 5), '#FFFFFF', { line: 2.5 })),
);
const mug = stack(
  cel(roundRect(-24, -28, 48, 50, 8), '#FFFFFF', { inside: line('M-24,-16h48', '#3F6FC8', 6) }),
  line('M24,-14q18,2 0,26', '#3D2436', 7),
);
const iron = flatIron();
const masters = [LOOKS.grandpa, LOOKS.thief, LOOKS.landlady].map((look, i) =>
  at(centred(headOf({ ...look, mood: 'laugh' })), (i - 1) * 92, -32, { scale: 0.62 }),
);
const carton = stack(
  cel(roundRect(-156, -98, 312, 196, 12), '#E9A25C'),
  cel(roundRect(-144, -86, 288, 112, 10), '#FFF3DC'),
  masters,
  at(words('假一赔三', 50, { colour: '#C8202E' }), 0, 62),
);
/** One after the other comes along the belt. */
const cartons = stack([-2, -1, 0, 1, 2].map((i) => at(carton, i * 326, 0)));

export default pictures('f23630', {
  bg: scene(place('workshop', { size: 'full', time: 'evening' })),
  gpa: repaired(
    'grandpa',
    { mood: 'happy' },
    { head: ['sleep'], body: [{}, { outfit: 'apron', colour: '#E9A23B' }] },
    {
      mug: ['rightHand', mug, false],
      iron: ['rightHand', false, iron],
    },
  ),
  shi: repaired(
    'thief',
    { mood: 'smug' },
    {
      head: ['away', 'left', 'happy'],
      body: [{}, { outfit: 'worker', colour: '#5C9BD6', legs: '#3F74B0' }],
      rightArm: [{}, { gloves: '#FFFFFF' }],
    },
    {
      lapel: ['belly', false, lapel],
      bar: ['leftHand', bar, false],
    },
  ),
  fang: repaired(
    'landlady',
    { mood: 'happy' },
    { head: ['talk', { mood: 'shock', wears: [] }] },
    {
      cake: ['mouth', false, at(cake(), 0, 2)],
      abacus: ['rightHand', prop('abacus', 76, { turn: -10 }), false],
    },
  ),
  belt,
  spill,
  switch: stack(cel(roundRect(-34, -38, 68, 76, 10), '#FFCB3D'), cel(ellipse(0, 0, 22), '#FF5C6A')),
  switch2: stack(cel(roundRect(-34, -38, 68, 76, 10), '#FFCB3D'), cel(ellipse(0, 0, 22), '#5CC94C')),
  iron,
  apron: apron(1),
  cake: cake(1.3),
  overall: stack(line('M-24,-62Q0,-84 24,-62', '#5A4668', 6), overall),
  glove: prop('gloves', 78),
  cartons,
  banner: card.plain(
    card.ground('stripes', '#F2A65A'),
    [cake(2.1), 168, 132],
    [iron, 160, 74, { scale: 1.7, turn: -8 }],
    [burst(6, 50, '#FFFFFF', 150, 390), 168, 128],
  ),
});
