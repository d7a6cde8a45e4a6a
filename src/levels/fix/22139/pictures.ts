/** Under the kitchen stove in the first month: a wedding hall of bricks, and an eye that fills the door. */
import {
  at,
  card,
  cel,
  centred,
  ellipse,
  fill,
  headOf,
  line,
  ownScene,
  type PersonOptions,
  paperCut,
  path,
  pictures,
  prop,
  repaired,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

const bricks = line(
  Array.from(
    { length: 16 },
    (_, row) =>
      path`M0,${row * 62}H1000` +
      Array.from({ length: 8 }, (_, i) => path`M${i * 130 + (row % 2) * 65},${row * 62}v62`).join(''),
  ).join(''),
  '#A85A4A',
  5,
);
const hole = path`M250,940V560Q250,300 500,300Q750,300 750,560V940z`;
const room = ownScene(
  fill('M0,0H1000V1750H0z', '#C97A62'),
  bricks,
  fill('M0,940H1000V1750H0z', '#8E5A4E'),
  line('M0,1060H1000M0,1230H1000M0,1460H1000M300,940L180,1750M700,940L820,1750M500,940V1750', '#784A40', 6),
  line(hole, '#3D2436', 20),
  fill(hole, '#FFE2A8'),
  [
    [130, 470],
    [870, 470],
  ].map(([x = 0, y = 0]) => at(paperCut(), x, y, { scale: 1.5 })),
);
const M: PersonOptions = { animal: 'mouse', mood: 'happy' };
const giant = stack(
  cel('M-230,190Q-260,-40 -200,-130L-176,-230L-84,-176Q0,-200 84,-176L176,-230L200,-130Q260,-40 230,190z', '#F5A04A', {
    inside: line(
      'M-40,-176V-110M0,-186V-104M40,-176V-110M-230,10H-150M230,10H150M-226,50H-150M226,50H150',
      '#C9702A',
      11,
    ),
  }),
  [-92, 92].map((x) =>
    stack(
      cel(ellipse(x, -20, 52, 46), '#FFF3A8'),
      fill(ellipse(x, -16, 13, 38), '#3D2436'),
      fill(ellipse(x - 12, -36, 10), '#FFFFFF'),
    ),
  ),
  cel('M-20,44H20L0,66z', '#F2777F'),
  line('M0,66V84M0,84Q-26,106 -50,86M0,84Q26,106 50,86', '#3D2436', 8),
  cel('M20,92Q60,96 54,122Q30,138 16,104z', '#F2777F', { line: 4 }),
);
const hair = (side: number) =>
  line(
    path`M${side * 40},20Q${side * 78},6 ${side * 84},-24M${side * 44},34Q${side * 88},30 ${side * 98},4`,
    '#6B6480',
    9,
  );
const peanut = prop('peanuts', 84);

/** Of the groom's coat: one goes with each tap. */
const crease = (y: number) => line(path`M-28,${y}L24,${y + 13}`, '#9E1F2E', 7);

export default pictures('f22139', {
  bg: room,
  giant,
  camera: prop('camera-with-flash', 150),
  gm: repaired(
    '伴郎',
    { ...M, outfit: 'suit', colour: '#4A6FA8', legs: '#35507F' },
    { head: ['left'], rightArm: ['wave'] },
    { v: ['rightHand', prop('victory-hand', 56, { y: -26 }), false] },
  ),
  bride: repaired(
    '老鼠新娘',
    { ...M, sex: 'f', outfit: 'redBride', mood: 'shy' },
    { head: ['scared', 'shy'], rightArm: [{}, 'wave'] },
    { flower: ['hair', false, prop('hibiscus', 62, { x: 36, y: 10 })] },
  ),
  groom: repaired(
    '老鼠新郎',
    { ...M, outfit: 'redGroom', mood: 'happy' },
    {},
    {
      left: ['face', hair(-1), false],
      right: ['face', hair(1), false],
      cream: [
        'mouth',
        stack(
          fill(ellipse(-16, -4, 17, 10) + ellipse(16, -4, 17, 10) + ellipse(0, 8, 12, 8), '#FFFDF4'),
          line('M-30,-6q14,-12 30,0t30,0', '#D9D0E8', 4),
        ),
        false,
      ],
      crease1: ['belly', crease(-38), false],
      crease2: ['belly', crease(-16), false],
      crease3: ['belly', crease(6), false],
      folds: ['belly', crease(28), false],
    },
  ),
  maid: repaired(
    '伴娘',
    { ...M, sex: 'f', outfit: 'dress', colour: '#FF9AC0', mood: 'happy' },
    { leftArm: ['up'], rightArm: ['up'] },
    {
      skirt: [
        'lap',
        at(
          cel('M-54,-30Q-84,30 -60,52H60Q84,30 54,-30Q0,-44 -54,-30z', '#FF9AC0', {
            inside: line('M-20,-30Q-34,20 -24,50M20,-30Q34,20 24,50', '#E0709C', 4),
          }),
          0,
          14,
        ),
        false,
      ],
    },
  ),
  flower: prop('hibiscus', 74),
  cotton: stack(
    cel(ellipse(-26, 4, 30, 24) + ellipse(18, -8, 32, 27) + ellipse(2, 16, 34, 20), '#FFFFFF', { shade: '#DAD4EC' }),
  ),
  razor: prop('razor', 84, { turn: -30 }),
  razorShut: stack(
    cel(roundRect(-42, -13, 84, 26, 12), '#5A4A6E'),
    line('M-30,4H28', '#C9CEDF', 5),
    cel(ellipse(32, 0, 5), '#FFCB3D', { line: 3 }),
  ),
  blush: stack(cel(ellipse(0, 10, 36, 24), '#3D3550'), cel(ellipse(0, 6, 26, 16), '#FF7F96', { line: 3.5 })),
  peanut,
  fish: prop('fish', 120),
  banner: card.plain(
    card.ground('plain', '#B8604A'),
    [giant, 196, 96, { scale: 0.56 }],
    [centred(headOf({ ...M, outfit: 'redGroom', mood: 'scared' })), 44, 132, { scale: 0.6 }],
    [centred(headOf({ ...M, sex: 'f', mood: 'scared' })), 96, 140, { scale: 0.56 }],
  ),
});
