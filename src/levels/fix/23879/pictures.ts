/** The way to the lift on the eleventh floor at six, or so the clock says. */
import {
  arm,
  at,
  card,
  cast,
  cel,
  centred,
  clipTo,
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
  waterCooler,
  words,
} from '../../../../kit/index.ts';

const staff = crowd(10, 21).map((look) =>
  person({ ...look, age: 'adult', mood: 'shy', outfit: look.sex === 'f' ? 'shirt' : 'suit' }),
);
const coat = cel('M-46,-46L-12,-54H12L46,-46L68,14L48,26L42,4V62H-42V4L-48,26L-68,14z', '#C98A4E', {
  inside: line('M0,-52V60', '#9A6230', 5),
});
const wall6 = clock({ size: 96, hour: 6 });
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
const spoon = stack(
  line('M0,110V-50', '#3D2436', 17),
  line('M0,110V-50', '#D9A066', 9),
  cel(ellipse(0, -74, 24, 32), '#D9A066'),
);
const NECK = -176;
const bottled = waterCooler();
const wrist = stack(
  fill(ellipse(0, 0, 138), '#FFE9BC'),
  clipTo(
    stack(
      at(arm('fist', { size: 1.8 }), 128, 4),
      cel(roundRect(-220, -52, 132, 112, 16), '#3F4A7D'),
      cel(roundRect(-98, -44, 30, 96, 10), '#FFFFFF'),
      cel(roundRect(-22, -38, 66, 86, 12), '#8A5A3C'),
      cel(ellipse(12, 6, 62), '#C9D3E2'),
      fill(ellipse(12, 6, 50), '#FFFFFF'),
      at(words('4:00', 38, { colour: '#3D2436' }), 12, 6),
    ),
    ellipse(0, 0, 136),
  ),
  line(ellipse(0, 0, 138), '#3D2436', 7),
);

export default pictures('f23879', {
  bg: scene(place('officeFloor.lobby', { size: 'full', things: 'none', view: 'town' })),
  ...Object.fromEntries(staff.map((drawing, i) => [`s${i + 1}`, creature('同事', drawing)])),
  hao: repaired(
    'boss',
    { mood: 'smug', pose: 'bar' },
    {
      whole: [
        {},
        { pose: 'crossed', mood: 'doubt' },
        { pose: 'bar', mood: 'happy' },
        { pose: 'bar', mood: 'shock' },
        { pose: 'bow', mood: 'happy' },
        { pose: 'bar', mood: 'shy' },
        { pose: 'bar', mood: 'dizzy', wears: ['moustache', 'soot'] },
      ],
    },
    { book: ['face', false, at(note(['钓鱼'], { width: 110, height: 90, colour: '#8FD8F2' }), 0, 10)] },
  ),
  chair: officeChair({ width: 150 }),
  coat,
  file: prop('file-folder', 88),
  cooler: clipTo(bottled, roundRect(-70, NECK, 140, 200, 0)),
  jug: centred(clipTo(bottled, roundRect(-70, -290, 140, 290 + NECK, 0))),
  clock: wall6,
  magazine: note(['钓鱼', '月刊'], { width: 84, height: 100, colour: '#8FD8F2' }),
  rack: cel(roundRect(-56, -24, 112, 50, 8), '#C98A4E', { inside: line('M-40,2H40', '#9A6230', 4) }),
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
  spoon,
  stand: stack(
    prop('closed-umbrella', 150, { x: 24, y: -110 }),
    cel('M-52,-96H52L42,0H-42z', '#7C86C4', { inside: line('M-46,-66H46', '#5B64A0', 5) }),
  ),
  gloves: stack(
    line('M0,-58L-26,-24M0,-58L26,-24', '#3D2436', 5),
    prop('boxing-glove', 72, { x: -24, y: 6 }),
    prop('boxing-glove', 72, { x: 26, y: 10 }),
  ),
  watch: wrist,
  banner: card.gap(
    '#8A9AC9',
    [60, 242],
    ['#FFE9BC', [cast('boss', { pose: 'bar', mood: 'smug' }), 151, 322, { scale: 0.92 }]],
  ),
});
