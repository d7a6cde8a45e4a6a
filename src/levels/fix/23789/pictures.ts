/** A glass tea house with three exits, and at each of them a guest; the table stands alone in the middle. */
import {
  at,
  bush,
  C,
  card,
  cel,
  centred,
  chair,
  crowd,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  headOf,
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
const sign = plaque('出口', 38, { width: 140, colour: '#27A35A' });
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

const plant = potted(bush({ width: 176, colour: '#4CA554' }), { width: 116, colour: '#E08E4A' });
/** Between the signs, on two cords from the roof. */
const HANGING = [369, 631];
const hanging = (x: number) =>
  stack(line(path`M${x - 38},596L${x},390L${x + 38},596`, '#8A6A4A', 5), at(plant, x, 642, { scale: 0.74 }));

const tea = prop('bubble-tea', 74);
const leaves = stack(
  [-40, -14, 14, 40].map((turn) => at(cel('M0,0Q-22,-30 0,-62Q22,-30 0,0z', '#5CB85C', { line: 4 }), 0, 0, { turn })),
);
/** One of the staircase, twigs on the head, a cup before the mouth. */
const shy = crowd(3, 4).map((look, i): Drawing => {
  const who = { ...look, age: 'adult', wears: [], mood: (['shy', 'happy', 'shy', 'scared'] as const)[i % 4] } as const;
  return stack(person({ ...who, pose: 'eat', holds: [undefined, at(tea, 0, -20)] }), at(leaves, 0, -384));
});
const LATE = crowd(4, 9).map(
  (look, i) => ({ ...look, age: 'adult', wears: [], mood: i % 2 ? 'happy' : 'shy' }) as const,
);
const bare = at(cel(ellipse(0, 0, 24, 12), '#FBCBA6'), 2, 2);
const flatCup = stack(
  cel('M-22,-26L20,-18L10,-2L22,8L14,30H-14L-18,6L-8,-4z', '#F7EFE0', { inside: line('M-10,-12L12,10', '#C98A5A', 5) }),
  line('M4,-20L26,-50', C.red, 6),
);
const hood = stack(
  cel('M-80,18C-96,-126 96,-126 80,18Q40,4 0,10Q-40,4 -80,18z', '#7A8FD6'),
  line('M-74,8Q-38,-8 0,-2Q38,-8 74,8', '#5E70B8', 5),
  line('M-22,4V44M22,4V38', '#FFF6E3', 5),
);

export default pictures('f23789', {
  bg: ownScreen(house, HANGING.map(hanging)),
  sign,
  plant,
  /** Those in the hanging pots, and those who got no further than the door. */
  late: stack(
    LATE.slice(2).map((look, i) => {
      const x = [232, 768][i] ?? 0;
      return [
        at(person({ ...look, pose: 'cheeks', shadow: false }), x, 980, { scale: 0.67 }),
        at(leaves, x, 732, { scale: 0.7 }),
      ];
    }),
    [238, 762].map((x) => fill(roundRect(x - 72, 678, 144, 302, 4), '#DDF4FA', { opacity: 0.36 })),
    HANGING.map((x, i) => [
      at(centred(headOf(LATE[i] ?? {})), x, 530, { scale: 0.76 }),
      at(leaves, x, 480, { scale: 0.76 }),
      cel(path`M${x - 48},578H${x + 48}L${x + 34},642H${x - 34}z`, '#E08E4A'),
    ]),
  ),
  /** All who stayed at home today. */
  trough: stack(
    [-172, 0, 172].map((x) => at(bush({ width: 210, colour: '#4CA554' }), x, -128)),
    shy.map((who, i) => at(who, [-164, 164, 0][i] ?? 0, i < 2 ? 14 : -2, { scale: 0.94 })),
    cel('M-262,-138L-226,30H226L262,-138z', '#E08E4A'),
    cel(roundRect(-278, -166, 556, 44, 12), '#EFA561'),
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
      rightArm: [{}, { to: [76, 200], holds: tea }],
    },
    { thumb: ['rightHand', prop('thumbs-up', 66, { y: -14 }), false], shoe: ['rightFoot', bare, false] },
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
  /** Somebody else has come, and does not blink. */
  peek: stack(
    [-17, 17].map((x) =>
      stack(cel(ellipse(x, 0, 15, 17), '#FFFFFF', { line: 4 }), fill(ellipse(x - 5, 2, 6, 7), '#3D2436')),
    ),
  ),
  /** By its strap. */
  shoe: stack(line('M-12,-30Q-16,-64 0,-66Q16,-64 12,-30', '#1F6FB0', 7), prop('flat-shoe', 88, { turn: 80 })),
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
