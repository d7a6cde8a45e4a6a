/** A school yard at half past seven on Teachers' Day; presents are forbidden, throwing them is not. */
import {
  at,
  cast,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  groundShadow,
  guest,
  INK,
  line,
  live,
  ownScreen,
  path,
  person,
  pictures,
  plaque,
  poster,
  prop,
  rod,
  roundRect,
  skyline,
  stack,
  standing,
  tree,
  words,
} from '../../../../kit/index.ts';

/** Everything has a note on it. */
const noted = (thing: Drawing, x = 16, y = -14) =>
  stack(
    thing,
    line(`M${x - 10},${y + 10}L${x},${y}`, '#3D2436', 2.5),
    at(plaque('不是礼', 14, { width: 50, colour: '#FFF6E3', line: 3 }), x + 14, y - 8),
  );
/**
 * The smallest of the noted things. The offsets 12 and -18 replace the defaults 16 and -14 because
 * they are measured from the middle of a fruit only 44 wide: the string runs from (2, -8) to (12,
 * -18), and the note hangs at (26, -26). One drawing serves as both 'greeting' and 'apple' and is
 * enlarged twice on the banner, so a change here shows in all of them. In the scene the cannon's
 * apple has a circle of radius 22, half of this width; resize the two together, or it will touch
 * things where nothing is seen.
 */
const apple = noted(prop('red-apple', 44), 12, -18);
/** An apple with an aim. */
const chaser = stack(
  line('M64,-30H104M70,0H124M64,30H98', '#FFFFFF', 8),
  prop('red-apple', 108),
  [-30, 6].map((x) => stack(cel(ellipse(x, 0, 14), '#FFFFFF', { line: 4 }), fill(ellipse(x - 5, 5, 6.5), INK))),
  // It means well.
  fill(ellipse(-46, 18, 9, 6) + ellipse(24, 18, 9, 6), '#FF9DA8'),
  cel('M-28,20Q-12,26 6,20Q2,42 -12,42Q-26,40 -28,20z', '#8E2B3A', { line: 4 }),
  prop('red-heart', 30, { x: -58, y: -40, turn: -14 }),
  line('M30,-44L44,-62', INK, 3),
  at(plaque('不是礼', 22, { width: 78, colour: '#FFF6E3', line: 4 }), 60, -72, { turn: 10 }),
);
/**
 * Round about its own origin, because the scene turns it as it rolls, and the note turns along
 * with it. Each stripe bends outwards by a control point at a third of its distance from the
 * middle: the one at 34 is pulled by about 11, the one at 12 by 4, which makes the fruit look
 * round. The outer stripes run from -50 to 50, although the circle is only about 38 high on either
 * side there, so they belong in the inside of the shape. The radius of 51 goes with the scene's
 * body of 52 and with the waiting melon, placed 52 above the floor.
 */
const melon = stack(
  cel(ellipse(0, 0, 51), '#6BAF5E', {
    inside: stack(
      [-34, -12, 12, 34].map((x) => line(`M${x},-50q${x / 3},50 0,100`, '#3E7F48', 7)),
      fill(ellipse(-16, -22, 12, 8), '#B7E0A0'),
    ),
  }),
  at(plaque('不是礼', 22, { width: 80, height: 30, colour: '#FFF6E3', line: 3 }), 0, 4, {
    turn: -8,
  }),
);
/** An exercise book; those with an aim have eyes, and mean well, too. */
const book = (colour: string, isAimed = false) =>
  stack(
    isAimed && line('M-74,-20H-116M-78,10H-134M-74,38H-110', '#FFFFFF', 8),
    cel(roundRect(-50, -62, 108, 130, 6), '#FFFFFF'),
    cel(roundRect(-58, -66, 108, 130, 8), colour, { inside: line('M-40,-66V64', '#FFFFFF', 5, { opacity: 0.6 }) }),
    at(cel(roundRect(-36, -20, 72, 40, 5), '#FFF6E3', { line: 4 }), 4, isAimed ? -36 : -16),
    at(words('作业', 30), 4, isAimed ? -36 : -16),
    isAimed &&
      stack(
        [-16, 24].map((x) => stack(cel(ellipse(x, 8, 13), '#FFFFFF', { line: 4 }), fill(ellipse(x + 4, 12, 6), INK))),
        cel('M-14,30Q4,36 22,30Q18,52 4,52Q-10,50 -14,30z', '#8E2B3A', { line: 4 }),
      ),
  );
/**
 * Age and outfit come first and the given look is spread after them, so a caller may replace
 * either; with the order turned round, the two defaults would win over whatever was asked for. The
 * type is taken from person itself, so a look accepts just what person accepts. Both children in
 * the tree are made with it, and they stand before the tree in the list of the yard, so that the
 * tree is painted over them and they seem to sit in it. Put after it, they would hang in front of
 * the leaves.
 */
const child = (look: Parameters<typeof person>[0]) => person({ age: 'child', outfit: 'school', ...look });

/**
 * The keys are what the scene asks for, and origins matter, since many sprites there keep their
 * own. The stand begins at its board with legs of 250, because the beam is 248 above the floor;
 * for the lower board the scene shrinks it by 164 / 248, about 0.66. School and box have their
 * origin at the foot, and the school's wall is 540 high, just as far as from floor to roof. Its
 * sign is split into five characters, 33 apart from -502 to -370, on a panel that ends at -348: a
 * sixth would run off it.
 */
export default pictures('f30005', {
  bg: ownScreen(
    '#8FD3F8',
    fill(
      [ellipse(250, 520, 60, 22), ellipse(290, 500, 44, 30), ellipse(560, 610, 66, 22), ellipse(530, 592, 40, 28)].join(
        '',
      ),
      '#FFFFFF',
    ),
    at(skyline(1000, '#A9CBE8', 2, 1), 0, 940),
    // They are up in the tree already.
    at(child({ mood: 'laugh', look: 1 }), 290, 776, { scale: 0.46 }),
    at(child({ mood: 'happy', sex: 'f', look: 1, hair: 'bob' }), 366, 780, { scale: 0.46 }),
    at(tree({ size: 1.1 }), 330, 980),
    at(tree({ size: 0.9, colour: '#58B85C' }), 600, 976),
    fill('M0,966H1000V1030H0z', '#8CD06A'),
    fill('M0,1016H1000V1750H0z', '#E5785F'),
    line([1056, 1110, 1176, 1256, 1360].map((y) => path`M-10,${y}Q500,${y - 22} 1010,${y}`).join(''), '#FFF6E6', 7),
  ),
  song: live('teacher', { mood: 'shock', pose: 'run', look: 1 }),
  guo: live('chengGuo', { mood: 'laugh', pose: 'cheer', look: 1 }),
  /** The school's own notice, with a roof that carries a corridor. */
  stand: stack(
    [-1, 1].map((side) => rod(path`M${side * 34},0V250`, '#E8455E', 9)),
    cel(roundRect(-42, 8, 84, 116, 5), '#FFF6E3'),
    at(words('今天', 30), 0, 36),
    at(words('不收礼', 26, { colour: '#D8402F' }), 0, 70),
    at(prop('wrapped-gift', 30, { line: 3 }), 0, 102),
    line('M-16,88L16,116', '#D8402F', 6),
    cel(roundRect(-48, -11, 96, 22, 8), '#E8455E', { inside: line('M-38,-4H30', '#FF8A9A', 4) }),
  ),
  canopy: stack(
    line('M30,0L42,-60M-30,0L42,-60', '#3D2436', 4),
    cel(roundRect(-42, -10, 90, 20, 5), '#E8455E', { inside: line('M-34,-3H30', '#FF8A9A', 4) }),
  ),
  thrower: stack(
    at(groundShadow(110), 0, 66),
    rod('M-26,16L-40,62M26,16L40,62', '#9AA5D6', 7, { line: 4 }),
    cel(roundRect(-46, -36, 92, 58, 12), '#5F8FE0'),
    at(cel(roundRect(-17, -62, 34, 50, 8), '#4A4763'), 0, -18),
    standing('red-apple', 34, { x: -24, y: -34 }),
    standing('red-apple', 34, { x: 26, y: -34 }),
    fill(ellipse(0, -4, 10), '#FFCB3D'),
  ),
  box: stack(
    at(groundShadow(150), 0, 0),
    [0, 1].map((i) =>
      cel(
        path`M${-62 + i * 2},${-i * 45}L${-60 + i * 2},${-45 - i * 45}H${60 - i * 2}L${62 - i * 2},${-i * 45}z`,
        i % 2 ? '#E8B57A' : '#D99A5C',
        {
          inside: fill(roundRect(-22, -30 - i * 45, 44, 14, 7), '#8A5230'),
        },
      ),
    ),
    cel(roundRect(-62, -106, 124, 24, 11), '#8E6BD6'),
  ),
  /** They have seen her. */
  volley: stack(
    line('M300,-236Q70,-330 -110,50', '#FFFFFF', 8, { dash: '4 22', opacity: 0.9 }),
    at(chaser, 196, -236, { scale: 0.66 }),
    at(chaser, 62, -146, { scale: 1, turn: -14 }),
    // It has all but landed on her bun.
    at(chaser, -106, 48, { scale: 1.5, turn: -26 }),
  ),
  school: stack(
    cel('M-120,0V-540H140V0z', '#F7DD95', { inside: line('M-120,-30H140M-120,-500H140', '#E0B765', 5) }),
    cel('M-130,-548H140V-522H-130z', '#E9A567'),
    cel(roundRect(-92, -522, 56, 174, 6), '#E8455E'),
    [...'三加一小学'].map((sign, i) => at(words(sign, 30, { colour: '#FFFFFF' }), -64, -502 + i * 33)),
    at(
      stack(
        cel(roundRect(-46, -42, 92, 84, 8), '#FFFFFF'),
        at(words('空手', 32), 0, -18),
        at(words('进门', 32), 0, 18),
      ),
      -64,
      -296,
    ),
    cel(roundRect(-104, -232, 106, 234, 8), '#5A3A2C'),
    cel('M2,-232L44,-214V14L2,0z', '#8A5A3C'),
  ),
  greeting: apple,
  apple,
  parcel: prop('wrapped-gift', 42),
  petal: prop('cherry-blossom', 24),
  plane: stack(prop('small-airplane', 78, { flip: true }), at(words('花', 18), 0, 0)),
  melon,
  /** Where bun and roof have met. */
  ouch: prop('collision', 130),
  suitor: at(chaser, 0, 0, { turn: -20 }),
  present: prop('red-apple', 36),
  /** The same yard, and now it is she who fires. */
  revenge: ownScreen(
    gradient(['#8FD3F8', '#D6F2FF']),
    fill([ellipse(250, 560, 60, 20), ellipse(290, 542, 44, 28)].join(''), '#FFFFFF'),
    at(skyline(1000, '#B9D8EE', 2, 1), 0, 960),
    fill('M0,976H1000V1040H0z', '#8CD06A'),
    fill('M0,1030H1000V1750H0z', '#E5785F'),
    line([1070, 1140, 1230, 1340].map((y) => path`M-10,${y}Q500,${y - 22} 1010,${y}`).join(''), '#FFF6E6', 7),
  ),
  fires: live('teacher', {
    mood: 'laugh',
    look: 1,
    leans: 8,
    armsDo: ['up', { to: [112, 168] }],
    holds: [at(book('#5CC94C'), -8, -50, { scale: 0.7, turn: -12 }), undefined],
  }),
  gun: stack(
    at(groundShadow(230), 0, 4),
    rod('M-50,-70L-78,0M50,-70L78,0', '#9AA5D6', 14),
    cel(roundRect(-92, -176, 184, 120, 22), '#5F8FE0', { inside: line('M-70,-152H40', '#A9C4F4', 8) }),
    at(cel(roundRect(-34, -118, 68, 130, 12), '#4A4763', { inside: line('M-30,-100H30', '#7A769C', 8) }), 44, -158, {
      turn: 34,
    }),
    at(book('#FF9A4D'), -40, -196, { scale: 0.62, turn: -14 }),
    at(book('#9B78F0'), -56, -214, { scale: 0.62, turn: 8 }),
  ),
  homework: ownScreen(
    at(book('#FFCB3D', true), 580, 880, { scale: 0.76, turn: -30 }),
    at(book('#FF86AE', true), 660, 650, { scale: 1.1, turn: -6 }),
    at(book('#5CC94C', true), 772, 836, { scale: 1.3, turn: 32 }),
  ),
  flees: live('chengGuo', { mood: 'shock', pose: 'run', look: -1 }),
  fleesToo: guest('吃了三碗的同学', {
    age: 'child',
    sex: 'f',
    hair: 'twin',
    outfit: 'school',
    mood: 'scared',
    pose: 'run',
    look: -1,
  }),
  pen: prop('pencil', 56),
  banner: poster(
    '#FFB36B',
    'rays',
    [cast('teacher', { mood: 'shock', pose: 'run', look: 1, shadow: false }), 222, 232, { scale: 0.55 }],
    [apple, 116, 66, { scale: 1.7 }],
    [apple, 46, 126, { scale: 1.5 }],
    [line('M8,52h34M126,134h26M0,84h22', '#FFFFFF', 7), 0, 0],
  ),
});
