/** The way to the lift on the eleventh floor at six, or so the clock says. */
import {
  at,
  card,
  cast,
  cel,
  clock,
  creature,
  crowd,
  ellipse,
  fill,
  guest,
  liftDoors,
  line,
  note,
  officeChair,
  person,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const staff = crowd(10, 21).map((look) =>
  person({ ...look, age: 'adult', mood: 'shy', outfit: look.sex === 'f' ? 'shirt' : 'suit' }),
);
const coat = cel('M-46,-46L-12,-54H12L46,-46L68,14L48,26L42,4V62H-42V4L-48,26L-68,14z', '#C98A4E', {
  inside: line('M0,-52V60', '#9A6230', 5),
});
const wall6 = clock({});
const screen = stack(
  cel(roundRect(-64, -46, 128, 86, 8), '#2F3A5F'),
  fill(roundRect(-54, -36, 108, 66, 4), '#8FD8F2'),
  cel(roundRect(-18, 40, 36, 18, 3), '#8A8FA8'),
);
const smoke = stack(
  cel(ellipse(0, 10, 34, 32), '#5A5F78'),
  line('M8,-22q16,-14 30,-4', '#3D2436', 6),
  fill(ellipse(38, -28, 9), '#FF9B2E'),
);
const fog = stack(
  [
    [-70, 0, 80],
    [50, -30, 90],
    [0, 50, 96],
    [-30, -80, 74],
    [80, 60, 70],
  ].map(([x = 0, y = 0, r = 0]) => fill(ellipse(x, y, r, r * 0.8), '#C9CEDF', { opacity: 0.9 })),
);
const spoonLong = stack(
  line('M-70,40L40,-30', '#3D2436', 17),
  line('M-70,40L40,-30', '#D9A066', 9),
  cel(ellipse(54, -40, 27, 20), '#D9A066'),
);

export default pictures('f23879', {
  bg: scene(place('officeFloor.lobby', { size: 'full', things: 'none', view: 'town' })),
  ...Object.fromEntries(staff.map((drawing, i) => [`s${i + 1}`, creature('同事', drawing)])),
  hao: repaired(
    'boss',
    { mood: 'smug', pose: 'bar' },
    {
      whole: [{}, { pose: 'crossed', mood: 'doubt' }, { pose: 'bar', mood: 'happy' }, { pose: 'bar', mood: 'shock' }],
    },
    { book: ['face', false, at(note(['钓鱼'], { width: 110, height: 90, colour: '#8FD8F2' }), 0, 10)] },
  ),
  chair: officeChair({ width: 150 }),
  coat,
  file: prop('file-folder', 88),
  jug: stack(
    cel('M-34,-40Q-34,-54 -16,-56V-70H16V-56Q34,-54 34,-40V50Q0,62 -34,50z', '#BFE8F7', {
      inside: line('M-30,-10H30M-30,16H30', '#8FC7E0', 5),
    }),
  ),
  clock: wall6,
  magazine: note(['钓鱼', '月刊'], { width: 84, height: 100, colour: '#8FD8F2' }),
  broom: prop('broom', 150),
  lift: liftDoors({ width: 170, height: 290, floor: '11' }),
  liftOpen: liftDoors({ width: 170, height: 290, floor: '11', leaf: 'open' }),
  client: guest('大客户', {
    sex: 'f',
    hair: 'wavy',
    outfit: 'coat',
    colour: '#E8455E',
    wears: ['sunglasses'],
    mood: 'smug',
  }),
  screen,
  smoke,
  fog,
  spoon: spoonLong,
  gloves: prop('boxing-glove', 84),
  watch: stack(
    prop('watch', 190),
    fill(ellipse(0, 0, 46), '#FFFFFF'),
    at(words('4:00', 34, { colour: '#3D2436' }), 0, 0),
  ),
  banner: card.gap(
    '#8A9AC9',
    [60, 242],
    ['#FFE9BC', [cast('boss', { pose: 'bar', mood: 'smug' }), 151, 322, { scale: 0.92 }]],
  ),
});
