/** A glass tea house with three exits, and at each of them a guest; the table stands alone in the middle. */
import {
  arm,
  at,
  bush,
  C,
  card,
  cel,
  chair,
  ellipse,
  fill,
  groundShadow,
  guest,
  line,
  ownScreen,
  path,
  person,
  pictures,
  plaque,
  potted,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

/**
 * The looks of the three guests, spread into the figure at the start, the one at the final party
 * and the one on the banner. A colour changed here changes in all three, which keeps a guest
 * recognisable from one picture to the next.
 */
const guests = {
  yellow: { sex: 'f', hair: 'tail', outfit: 'dress', colour: '#FFCB3D' },
  hood: { hair: 'fringe', outfit: 'hoodie', colour: '#7A8FD6' },
  blue: { sex: 'f', hair: 'bob', hairColour: 'chestnut', outfit: 'skirt', colour: '#4FB3F0', legs: '#3F74C8' },
} as const;
const FRAME = '#FFFFFF';
/** A door of glass, 330 high, its sign above it; origin in the middle of its foot. */
const exit = stack(
  cel(roundRect(-94, -338, 188, 338, 8), FRAME, { shade: '#D3E6DE' }),
  cel(roundRect(-74, -318, 148, 306, 4), '#BDE9F2', {
    line: 4,
    inside: line('M-60,-150L20,-300M-40,-90L60,-270', '#FFFFFF', 12),
  }),
  rod('M52,-190v70', '#FFD66B', 7, { line: 3.5 }),
);
/**
 * A picture apart from the doors: the scene hangs it three times, at -262, 0 and 262, the same
 * offsets at which the house draws its doors. Shift one set and the other has to go along.
 */
const sign = plaque('出口', 38, { width: 140, colour: '#27A35A' });
/**
 * Where wall and floor meet, in screen units counted from the top. The posts end here, the floor
 * begins here, and the pale veil stops here, 610 high from 380. The doors stand 4 lower, at 994,
 * so that their feet overlap the floor line.
 */
const FLOOR = 990;
const house = stack(
  fill(roundRect(0, 0, 1000, 1750, 0), '#CDEFF5'),
  [90, 330, 560, 800, 960].map((x, i) =>
    fill(`${ellipse(x, 760 + (i % 2) * 40, 130, 120)}${ellipse(x + 70, 860, 150, 110)}`, i % 2 ? '#A5DDAA' : '#B6E6B4'),
  ),
  line('M0,470L500,380L1000,470', '#FFFFFF', 14),
  [120, 370, 630, 880].map((x) => line(path`M${x},380V${FLOOR}`, '#FFFFFF', 12)),
  line('M0,610H1000', '#FFFFFF', 12),
  fill(roundRect(0, FLOOR, 1000, 800, 0), '#DDE9D2'),
  [1040, 1120, 1230].map((y) => line(path`M0,${y}H1000`, '#C6D8BC', 5)),
  [-400, -200, 0, 200, 400].map((dx) => line(path`M${500 + dx * 0.7},${FLOOR}L${500 + dx * 1.6},1400`, '#C6D8BC', 5)),
  line(path`M0,${FLOOR}H1000`, '#3D2436', 5),
  [-262, 0, 262].map((dx) => at(exit, 500 + dx, FLOOR + 4)),
  // They are far behind the guests.
  fill(roundRect(0, 380, 1000, FLOOR - 380, 0), '#E4F7FA', { opacity: 0.42 }),
);

/**
 * Drawn once and used both alone and inside the walker, so that apart from its feet the second one
 * looks like an ordinary plant.
 */
const plant = potted(bush({ width: 176, colour: '#4CA554' }), { width: 116, colour: '#E08E4A' });
/** This one has come on foot. */
const walker = stack(
  [-24, 24].map((x) => cel(path`M${x - 20},8Q${x - 20},-14 ${x},-14T${x + 20},8z`, '#8A5FC8', { line: 4 })),
  at(plant, 0, -8),
);
/**
 * One cup for the table, the guests' hands and the banner; it is also what the crushed cup turns
 * into when it is mended.
 */
const tea = prop('bubble-tea', 74);
/** As wide as the tea house: leaves all round. */
const hedge = (rx: number, ry: number, count: number) => {
  // Point i on the ellipse, for i from 0 to count; the last falls on the first again, apart from
  // rounding.
  const point = (i: number) => {
    // Equal steps of angle, starting on the right. With a count of 8, point 2 is at a quarter
    // turn, which is the bottom, since y grows downwards.
    const angle = (i * 2 * Math.PI) / count;
    return path`${rx * Math.cos(angle)},${ry * Math.sin(angle)}`;
  };
  // The radius of one leaf: the rough length of the edge, shared among the leaves and divided by
  // 1.7. It has to stay above half the gap between two points, because SVG enlarges an arc that
  // cannot reach. For 440, 330 and 17 it is about 84, while half the widest gap is about 81.
  const r = (Math.PI * (rx + ry)) / count / 1.7;
  // One arc from each point to the next. The points run clockwise on the screen, and the sweep
  // flag 1 makes the arcs bulge outwards; with 0 the edge would be bitten in instead of leafy.
  return `M${point(0)}${Array.from({ length: count }, (_, i) => path`A${r},${r} 0 0 1 ${point(i + 1)}`).join('')}z`;
};
/**
 * The look moves both pupils sideways, to the right when it is positive. A pupil is 9 wide to each
 * side and the white of the eye 21, so beyond 12 it would leave the white; the largest used here
 * is 8. Closed eyes are two arched lids and ignore the look.
 */
const eyes = (look: number, closed = false) =>
  closed
    ? line('M-38,4Q-22,-14 -6,4M6,4Q22,-14 38,4', '#1F4A2A', 8)
    : stack(
        [-23, 23].map((x) =>
          stack(cel(ellipse(x, 0, 21, 24), '#FFFFFF', { line: 5 }), fill(ellipse(x + look, 6, 9, 10), '#3D2436')),
        ),
      );
/** All who stayed at home today: none of them has dared to come out, but each has brought a cup. */
const staircase = stack(
  cel(hedge(440, 330, 17), '#4CA554', { shade: '#37894A' }),
  [
    [-250, -150],
    [-60, -236],
    [160, -210],
    [-330, 40],
    [330, -60],
    [40, -70],
    [-150, 10],
  ].map(([x = 0, y = 0]) => line(path`M${x - 34},${y}q17,-24 34,0q17,-24 34,0`, '#7CCB7A', 8)),
  [
    [-296, -136, 8],
    [-160, -212, 6],
    [0, -262, 0, 1],
    [0, -166, 0],
    [166, -206, -6],
    [300, -130, -8],
  ].map(([x = 0, y = 0, look = 0, closed = 0]) => at(eyes(look, closed > 0), x, y, { scale: 1.3 })),
);
/** The other one of the pair that she wears. */
const redShoe = cel('M-44,-20Q-32,-20 -26,-6Q-8,8 12,-6Q44,0 46,22H-44z', '#E8455E', {
  inside: line('M-44,17H46', '#A82E42', 8),
});
/**
 * A patch of skin laid on the right foot until the shoe is mended; the false after it in the
 * figure's list then takes it away.
 */
const bare = at(cel(ellipse(0, 0, 24, 12), '#FBCBA6'), 2, 2);
/**
 * The start state of the cup in the hooded guest's hand, bent and with its straw askew. It is set
 * 34 higher and at 1.2, while the whole cup that replaces it is used as it is.
 */
const flatCup = stack(
  cel('M-22,-26L20,-18L10,-2L22,8L14,30H-14L-18,6L-8,-4z', '#F7EFE0', { inside: line('M-10,-12L12,10', '#C98A5A', 5) }),
  line('M4,-20L26,-50', C.red, 6),
);
/**
 * Laid over the face until it is mended. Its blue repeats the colour given for this guest above,
 * so a new colour has to be written in both places or hood and jacket differ.
 */
const hood = stack(
  cel('M-80,18C-96,-126 96,-126 80,18Q40,4 0,10Q-40,4 -80,18z', '#7A8FD6'),
  line('M-74,8Q-38,-8 0,-2Q38,-8 74,8', '#5E70B8', 5),
);

/**
 * The keys are the names used by the scene, and by the closing, which cuts to party. That picture
 * is the same house as the background with the hedge put in at 500,800, so the room itself does
 * not seem to change. In a repaired figure a list starts with the faulty state: the one in blue
 * has a body without a shawl and then one with it, and the thumb is there first and then false,
 * which means gone.
 */
export default pictures('f23789', {
  bg: ownScreen(house),
  sign,
  plant,
  walker,
  /** What has stood behind them all the time. */
  party: ownScreen(house, at(staircase, 500, 800)),
  cups: stack(
    (
      [
        [-232, 6, 42, C.red],
        [-86, -26, 76, C.purple],
        [86, -26, 104, C.orange],
        [232, 6, 138, C.teal],
      ] as const
    ).map(([x, y, turn, sleeve]) => {
      // Turned back by as much as the whole arm is turned below, so the cup stands upright: 42 and
      // -42 leave 0. Without this the four cups would tilt with their arms.
      const cup = at(prop('bubble-tea', 120), 6, 0, { turn: -turn });
      // The arm is 176 long, and the ball of leaves sits at -176, over its far end, where
      // otherwise a bare sleeve would stop in the air. The four turns of 42, 76, 104 and 138 are a
      // fan, even on both sides of 90.
      return at(
        stack(arm('fist', { sleeve, length: 176, holds: cup }), at(cel(hedge(44, 58, 8), '#3E9449'), -176, 0)),
        x,
        y,
        { turn, scale: 0.84 },
      );
    }),
  ),
  chair: chair({ width: 96 }),
  table: stack(
    groundShadow(290, 26),
    cel('M-132,-116L-146,-10Q0,18 146,-10L132,-116z', '#FFFFFF', {
      shade: '#DDE6EE',
      inside: line('M-80,-90L-92,0M0,-84V10M80,-90L92,0', '#DDE6EE', 6),
    }),
    cel(ellipse(0, -118, 138, 26), '#FFFFFF'),
  ),
  tea,
  yellow: repaired(
    '黄裙子',
    { ...guests.yellow, mood: 'happy', pose: 'sit' },
    {
      head: [{ turns: 'left' }, {}, { turns: 'right', mood: 'laugh' }],
      leftLeg: ['run'],
      rightArm: [{ to: [100, 190] }],
    },
    { thumb: ['rightHand', at(prop('thumbs-up', 84), 0, 4, { turn: -14 }), false], shoe: ['rightFoot', bare, false] },
  ),
  hood: repaired(
    '戴帽衫的',
    { ...guests.hood, mood: 'smug', pose: 'sit' },
    { leftArm: ['cover'], rightLeg: [{ rolled: true }] },
    { cap: ['face', hood, false], cup: ['rightHand', at(flatCup, 0, -34, { scale: 1.2 }), tea] },
  ),
  blue: repaired(
    '蓝裙子',
    { ...guests.blue, mood: 'happy', pose: 'sit' },
    {
      head: ['scared', {}, { turns: 'left', mood: 'laugh' }],
      leftArm: ['crossed', {}, { to: [-76, 200], holds: tea }],
      body: [{}, { wears: [['shawl', '#FF86AE']] }],
    },
  ),
  gl2: guest('黄裙子', {
    ...guests.yellow,
    mood: 'laugh',
    look: 1,
    armsDo: [undefined, { to: [96, 300] }],
    holds: [undefined, at(tea, 0, -24)],
  }),
  m2: guest('戴帽衫的', {
    ...guests.hood,
    mood: 'happy',
    armsDo: [undefined, { to: [40, 216] }],
    holds: [undefined, at(tea, 0, -24)],
  }),
  gr2: guest('蓝裙子', {
    ...guests.blue,
    wears: [['shawl', '#FF86AE']],
    mood: 'laugh',
    look: -1,
    armsDo: [{ to: [-96, 300] }, undefined],
    holds: [at(tea, 0, -24)],
  }),
  /** Somebody else has come, and does not blink. */
  peek: stack(
    [-17, 17].map((x) =>
      stack(cel(ellipse(x, 0, 15, 17), '#FFFFFF', { line: 4 }), fill(ellipse(x - 5, 2, 6, 7), '#3D2436')),
    ),
  ),
  /** By its strap. */
  shoe: stack(line('M-12,-30Q-16,-64 0,-66Q16,-64 12,-30', '#A82E42', 7), at(redShoe, 0, 4, { turn: 80 })),
  shawl: stack(
    line('M-78,14l-8,16M-50,22l-6,16M-20,28l-2,15M10,28l2,15M42,22l6,15M72,12l10,14', '#E0608C', 6),
    cel('M-84,12L-26,-24Q4,-12 34,-26L82,8Q44,30 0,32Q-46,32 -84,12z', '#FF86AE', { shift: [-4, -6] }),
    line('M-60,10l14,5M-34,18l14,3M-6,21h14M22,19l14,-3M48,12l12,-5', '#FFE3EC', 5),
  ),
  banner: card.plain(
    card.ground('floor', '#BFE6D6'),
    [sign, 50, 22, { scale: 0.58 }],
    [sign, 252, 22, { scale: 0.58 }],
    [person({ ...guests.yellow, side: 'left', mood: 'shy' }), 62, 224, { scale: 0.47 }],
    [person({ ...guests.blue, side: 'right', mood: 'shy' }), 244, 224, { scale: 0.47 }],
    [person({ ...guests.hood, mood: 'scared', pose: 'eyes' }), 151, 226, { scale: 0.48 }],
    [tea, 106, 150],
    [tea, 196, 150],
  ),
});
