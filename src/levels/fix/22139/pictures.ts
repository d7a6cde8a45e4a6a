/** Under the kitchen stove in the first month: a wedding on a matchbox, and a photographer as large as the door. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  centred,
  ellipse,
  fill,
  guest,
  headOf,
  line,
  note,
  ownScreen,
  type PersonOptions,
  paperCut,
  path,
  pictures,
  prop,
  repaired,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * One path holds the whole wall, and each stretch begins with its own M, so the strings can be
 * joined without a separator. Bricks are 130 by 62; odd rows shift by half a brick, so row 0 has
 * joints at 0, 130, 260 and row 1 at 65, 195, 325. The last row starts at 21 * 62 = 1302, already
 * under the floor that begins at 1286.
 */
const bricks = line(
  Array.from(
    { length: 22 },
    (_, row) =>
      path`M0,${row * 62}H1000` +
      Array.from({ length: 8 }, (_, i) => path`M${i * 130 + (row % 2) * 65},${row * 62}v62`).join(''),
  ).join(''),
  '#8E4A44',
  5,
);
/**
 * It runs out past the right edge at 1000 and ends at 1300, 14 below the top of the floor, so
 * neither its right side nor its lower edge shows. The room uses it twice, for the outline and for
 * the light inside.
 */
const hole = path`M590,1300V690Q600,400 860,400H1100V1300z`;
/**
 * The order is what makes the room: the light is filled over the outline and leaves just the outer
 * half of the 22 wide stroke, and the floor comes after both to cut off the bricks and the hole at
 * 1286.
 */
const room = ownScreen(
  '#A85F54',
  bricks,
  line(hole, '#3D2436', 22),
  fill(hole, '#FFE2A8'),
  fill('M0,1286H1000V1750H0z', '#7C5048'),
  line('M0,1286H1000M0,1390H1000M0,1530H1000M280,1286L200,1750M720,1286L800,1750', '#5F3A38', 7),
  at(paperCut(), 232, 720, { scale: 1.15 }),
);
/** Dried chillies on a thread: the festoons of this house. */
const chillies = stack(
  line('M-220,0Q0,70 220,0', '#3D2436', 6),
  [-220, 220].map((x) => cel(ellipse(x, 0, 9), '#C3CCE2', { line: 4 })),
  [-170, -102, -34, 34, 102, 170].map((x) => prop('hot-pepper', 54, { x, y: 56 - (x * x) / 900, turn: -20 })),
);
/** As large as a stage, for mice. */
const matchbox = stack(
  cel('M-186,-250L-160,-292H210L186,-250z', '#FFE9C2'),
  cel('M186,-250L210,-292V-34L186,0z', '#8A5A3A'),
  cel('M-186,-250H186V0H-186z', C.red, {
    inside: stack(
      line(roundRect(-168, -232, 336, 214, 12), '#FFCB3D', 7),
      fill(ellipse(0, -126, 84), '#FFCB3D'),
      at(words('囍', 112, { colour: '#C8303E' }), 0, -126),
      at(words('火柴', 26, { colour: '#FFE9C2' }), -124, -40),
    ),
  }),
);
/**
 * What all mice here share. It is spread first, so whatever follows wins: `gm2` ends up scared
 * although this says happy.
 */
const M: PersonOptions = { animal: 'mouse', mood: 'happy' };
/**
 * Head and paw are separate pictures of one animal, so both take fur and stripes from these two
 * constants.
 */
const FUR = '#F5A04A';
const STRIPE = '#C9702A';
/** From the side, the tip of its nose is the origin. It only wants to take a picture. */
const head = (mood: 'hungry' | 'kind') =>
  stack(
    // Tucked behind its ear.
    mood === 'kind' && prop('hibiscus', 124, { x: 128, y: -262, turn: -20 }),
    cel(
      'M0,0Q-8,-40 44,-58Q66,-164 150,-206L158,-336L274,-246Q420,-236 520,-120V420H250Q250,220 176,126Q60,146 20,92Q-6,60 0,0z',
      FUR,
      {
        inside: stack(
          line('M196,-214L206,-150M248,-216L250,-146M300,-206L294,-140M420,40H330M430,90H340', STRIPE, 14),
          fill('M44,30Q110,10 180,126Q60,150 20,92z', '#FFE3B8'),
        ),
      },
    ),
    fill('M174,-222L178,-292L236,-242z', '#F2A0A0'),
    cel('M-6,-8Q-12,-40 30,-44Q34,-14 8,4z', '#F2777F'),
    mood === 'kind'
      ? line('M96,-74q42,-56 84,0', '#3D2436', 13)
      : stack(
          cel(ellipse(136, -78, 56, 54), '#FFF3A8'),
          fill(ellipse(116, -74, 15, 42), '#3D2436'),
          fill(ellipse(106, -98, 11), '#FFFFFF'),
        ),
    line('M14,40Q70,84 128,44', '#3D2436', 9),
    mood === 'hungry' && cel('M26,52Q66,72 74,58Q74,112 44,112Q18,104 26,52z', '#F2777F', { line: 5 }),
    line('M50,16L-96,-14M50,26L-100,30M52,36L-84,74', '#FFF9EE', 6),
  );
/** Down to the wedding table. */
const drool = stack(
  line('M28,56Q-12,76 -14,120V190', '#3D2436', 27),
  cel('M-14,92Q34,184 -14,208Q-62,184 -14,92z', '#8FD8F5', { line: 6 }),
  line('M28,56Q-12,76 -14,130', '#8FD8F5', 18),
  fill(ellipse(-28, 172, 6, 14), '#FFFFFF'),
);
/**
 * Drawn around its own middle so that it can be turned and put anywhere: upright on the razor in
 * `blob`, and turned by -64 at the tip of the nose in `licked`. The foam on the groom's mouth is
 * another drawing, `cream`.
 */
const whipped = stack(
  cel('M-34,14Q-50,-6 -26,-16Q-24,-36 -4,-34Q4,-52 12,-34Q34,-30 28,-14Q48,-4 34,14z', '#FFFDF4', {
    line: 4,
    inside: line('M-24,-12Q0,2 26,-12M-10,-30Q2,-22 14,-30', '#D9D0E8', 4),
  }),
);
/**
 * The toes are at the origin and the arm runs right to 420, where it ends in a straight cut
 * instead of a shoulder. In `giving` the scale of 1.25 takes that cut to 525. Place it so that the
 * cut stays out of sight.
 */
const paw = stack(
  cel('M10,-46Q-40,-50 -44,0Q-40,50 10,48L420,70V-66z', FUR, {
    inside: line('M130,-70L138,60M200,-70L208,70M270,-70L278,70', STRIPE, 13),
  }),
  line('M-42,-14H-8M-42,14H-8', '#3D2436', 7),
);
/** It lays its present down very gently. */
const giving = stack(
  at(
    stack(
      cel('M-150,44Q-90,4 -20,30L26,6L20,44L28,78L-20,58Q-90,86 -150,44z', '#C9A27A', {
        inside: line('M-100,28Q-90,44 -100,62M-76,24L-70,64M-54,26L-48,62M-34,30L-30,58', '#8A6544', 5),
      }),
      line('M-130,34l12,12M-118,34l-12,12', '#3D2436', 5),
    ),
    -50,
    -14,
  ),
  at(paw, 0, 0, { scale: 1.25 }),
);
/**
 * `side` is -1 or 1 and mirrors both strands. With 1 they start at x 40 and 44 and end at 84 and
 * 98; with -1 the same numbers turn negative. Each side is a part of its own because each is
 * smoothed separately.
 */
const hair = (side: number) =>
  line(
    path`M${side * 40},20Q${side * 78},6 ${side * 84},-24M${side * 44},34Q${side * 88},30 ${side * 98},4`,
    '#6B6480',
    9,
  );
/**
 * The scene shows this picture twice: as the loose `stone_top` and as `b_stone2`, which appears
 * under the bride when the first has been dropped at her feet.
 */
const peanut = prop('peanuts', 84);

/** Of the groom's coat: one goes with each tap. */
const crease = (y: number) => line(path`M-28,${y}L24,${y + 13}`, '#9E1F2E', 7);

/**
 * The keys are the picture names that the scene writes before "=", and the part names inside
 * `repaired` are those its posers list. A part gives its place, its look before the repair and its
 * look after it, with `false` for nothing: `v` disappears, `flower` appears. The groom's four
 * creases sit 22 apart at -38, -16, 6 and 28. The rules address the first three by number as
 * `crease1` to `crease3`, one for each tap, and the fourth tap mends `folds`, so a change in their
 * number has to be made in the rules as well.
 */
export default pictures('f22139', {
  bg: room,
  hungry: head('hungry'),
  kind: head('kind'),
  drool,
  licked: at(whipped, 2, -6, { scale: 0.95, turn: -64 }),
  blob: stack(prop('razor', 84, { turn: -30 }), at(whipped, 10, -14)),
  camera: stack(paw, prop('camera-with-flash', 128, { x: -10, y: -50, turn: -8 })),
  giving,
  /** It hangs around its neck again. */
  strap: stack(line('M-110,-230Q-60,-120 0,-50Q70,-110 150,-150', '#5A4A6E', 12), prop('camera', 108)),
  matchbox,
  chillies,
  soy: bottle('酱油', { height: 310, colour: '#5A3A34' }),
  list: note(['礼单', '猫', '小鱼干一条'], { width: 150, height: 150 }),
  gm2: guest('伴郎', { ...M, outfit: 'suit', colour: '#4A6FA8', mood: 'scared' }),
  bride2: guest('老鼠新娘', { ...M, sex: 'f', outfit: 'redBride', mood: 'shock' }),
  groom2: guest('老鼠新郎', {
    ...M,
    outfit: 'redGroom',
    mood: 'happy',
    armsDo: ['up', undefined],
    holds: [prop('pencil', 90), undefined],
  }),
  maid2: guest('伴娘', { ...M, sex: 'f', outfit: 'dress', colour: '#FF9AC0', mood: 'scared' }),
  gm: repaired(
    '伴郎',
    { ...M, outfit: 'suit', colour: '#4A6FA8', legs: '#35507F' },
    { head: [{ turns: 'left', look: -1, mood: 'doubt' }], rightArm: ['wave'] },
    { v: ['rightHand', prop('victory-hand', 56, { y: -26 }), false] },
  ),
  bride: repaired(
    '老鼠新娘',
    { ...M, sex: 'f', outfit: 'redBride', mood: 'shy' },
    { head: ['happy', 'scared', 'shy'], rightArm: [{}, 'wave'] },
    { flower: ['hair', false, prop('hibiscus', 62, { x: 36, y: 10 })] },
  ),
  groom: repaired(
    '老鼠新郎',
    { ...M, outfit: 'redGroom', mood: 'happy' },
    // Whoever stands beside the cat looks like this.
    { head: ['scared'] },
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
    { head: ['scared'], leftArm: ['up'], rightArm: ['up'] },
    {
      skirt: [
        'lap',
        at(
          stack(
            cel(ellipse(-50, 66, 24, 18) + ellipse(-14, 76, 27, 18) + ellipse(24, 68, 22, 15), '#FFFFFF', { line: 4 }),
            cel(
              'M-54,-30Q-116,-6 -100,30Q-104,62 -60,56Q-30,70 0,56Q34,70 62,56Q106,60 100,28Q114,-8 54,-30Q0,-44 -54,-30z',
              '#FF9AC0',
              {
                inside: line(
                  'M-22,-30Q-48,10 -34,50M20,-30Q50,10 32,50M-78,6q14,-12 26,2M54,0q14,-10 24,4',
                  '#E0709C',
                  4,
                ),
              },
            ),
          ),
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
  banner: card.plain(
    card.ground('plain', '#B8604A'),
    [head('hungry'), 128, 100, { scale: 0.5 }],
    [centred(headOf({ ...M, outfit: 'redGroom', mood: 'scared' })), 44, 146, { scale: 0.66 }],
    [centred(headOf({ ...M, sex: 'f', mood: 'scared' })), 104, 158, { scale: 0.58 }],
  ),
});
