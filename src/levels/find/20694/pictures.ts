/** The kitchen floor at nap time, seen along the tiles: one face is its only mountain, and between the joints stands a town. */
import {
  arm,
  at,
  C,
  card,
  cel,
  centred,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  headOf,
  INK,
  LOOKS,
  line,
  ownScene,
  path,
  pictures,
  plaque,
  polygon,
  prop,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the three body parts of `ant`. The stripes on its abdomen have their own fixed darker
 * tone and do not follow a change here.
 */
const BROWN = '#A8583F';
/** An ant that stands like one of us; what it holds goes into the raised hand. Origin at its feet. */
const ant = (size = 60, { holds, wears, carries }: { holds?: Drawing; wears?: Drawing; carries?: Drawing } = {}) =>
  at(
    stack(
      line('M-8,-20L-18,0M8,-20L18,0M-16,-44L-34,-30M16,-44L34,-30', INK, 7),
      holds ? line('M16,-58L38,-78', INK, 7) : line('M16,-58L32,-50', INK, 7),
      line('M-16,-58L-32,-50', INK, 7),
      cel(ellipse(0, -28, 19, 23), BROWN, { line: 3.5, inside: line('M-20,-30H20M-20,-18H20', '#8A4430', 4) }),
      cel(ellipse(0, -58, 13, 12), BROWN, { line: 3.5 }),
      carries,
      line('M-10,-106Q-14,-126 -26,-126M10,-106Q14,-126 26,-126', INK, 4.5),
      cel(ellipse(0, -88, 26, 23), BROWN, { line: 3.5 }),
      fill(ellipse(-10, -90, 8, 10) + ellipse(10, -90, 8, 10), '#FFFFFF'),
      fill(ellipse(-8, -88, 4, 5) + ellipse(12, -88, 4, 5), INK),
      line('M-7,-75q7,6 14,0', INK, 3.5),
      wears,
      holds && at(holds, 40, -84),
    ),
    0,
    0,
    { scale: size / 120 },
  );
/**
 * Drawn in the ant's own coordinates, not around zero: the head's top is at y -111 and the brim
 * spans -113 to -105. As `wears` lies within the scaled stack, the hat grows with the ant.
 */
const topHat = stack(
  cel(roundRect(-14, -136, 28, 26, 3), '#3A3558', { line: 3.5 }),
  cel(roundRect(-24, -113, 48, 8, 4), '#3A3558', { line: 3.5 }),
);
/**
 * Placed like the hat. Its inner edge arches up to y -94, so it covers the crown and leaves the
 * mouth at -75 free; `ant` paints it after the face.
 */
const veil = cel(
  'M-26,-104Q0,-132 26,-104Q48,-60 44,-20Q30,-40 28,-84Q0,-104 -28,-84Q-30,-40 -44,-20Q-48,-60 -26,-104z',
  '#FFFFFF',
  { line: 3.5 },
);
/**
 * Centred on zero, since `ant` moves whatever is held to (40, -84), beside the raised hand.
 */
const glass = stack(line('M0,4V18M-7,18H7', INK, 3.5), cel('M-10,-18H10L6,4H-6z', '#FFE27A', { line: 3 }));
/**
 * Four floors of three grains, each floor 22 higher, which is exactly a grain's height, so they
 * touch. The outer grains sit 2 lower. The roof comes last and overlaps the top floor by 3.
 */
const tower = stack(
  [0, 1, 2, 3].map((floor) =>
    [-1, 0, 1].map((i) =>
      at(cel(ellipse(0, 0, 17, 11), '#FFF6E3', { line: 3.5 }), i * 30, 40 - floor * 22 + Math.abs(i) * 2),
    ),
  ),
  cel('M-54,-34L0,-66L54,-34z', '#E8455E', { line: 3.5 }),
);
/**
 * A light stroke of 9 over a dark one of 17 leaves an outline of 4 on each side; several small
 * drawings here are outlined this way. The ant comes last, in front of the railing.
 */
const bridge = stack(
  line('M-80,20H80', '#3D2436', 17),
  line('M-80,20H80', '#E8C48A', 9),
  line('M-80,20Q0,-50 80,20M-40,-8V18M0,-16V18M40,-8V18', '#B5713F', 5),
  at(ant(46), 10, -2),
);
/**
 * The puddle lies lowest, and the pole is painted after the ant so that it passes in front.
 */
const boat = stack(
  fill(ellipse(0, 30, 84, 22), '#8CD0EE'),
  cel('M-54,0Q0,26 56,0Q40,40 0,42Q-40,40 -54,0z', '#5A4A5E', { inside: line('M-30,14Q0,28 34,14', '#FFFFFF', 5) }),
  at(ant(58), 0, 8),
  line('M28,-30L40,26', '#B5713F', 6),
);
/**
 * All six dark strokes are laid before the six blue ones. They are 15 wide at a spacing of 16, so
 * outlining each limb in turn would risk one outline running over its neighbour.
 */
const laundry = stack(
  line('M-76,-34Q0,-16 76,-34M-76,-34V44M76,-34V44', '#E8455E', 7),
  cel('M-26,-24H26L22,34H-22z', '#6FB9F2', { line: 3.5 }),
  [-1, 1].map((side) => [0, 1, 2].map((i) => line(path`M${side * 24},${-14 + i * 16}l${side * 26},8`, '#3D2436', 15))),
  [-1, 1].map((side) => [0, 1, 2].map((i) => line(path`M${side * 24},${-14 + i * 16}l${side * 24},8`, '#6FB9F2', 8))),
);
/**
 * Each of the four holes gets a jet that rises 22 and splits in two. The `= 0` defaults only
 * satisfy the type, as each pair has both numbers.
 */
const plaza = stack(
  cel(ellipse(0, 0, 66, 54), '#4FB59A', { inside: line(ellipse(0, 0, 46, 36), '#2F8A74', 6) }),
  [
    [-14, -12],
    [14, -12],
    [-14, 12],
    [14, 12],
  ].map(([x = 0, y = 0]) => [
    fill(ellipse(x, y, 8), '#2B5F52'),
    line(path`M${x},${y}v-22m0,0q-8,-4 -10,6m10,-6q8,-4 10,6`, '#CDEBFA', 4),
  ]),
);
/**
 * The pleats start at the waist, y -14, and spread with the skirt. In the rules this find appears
 * once the cloth has been lifted.
 */
const dress = stack(
  cel('M-20,-50H20L14,-14L56,52Q0,72 -56,52L-14,-14z', '#FF9AD0', {
    inside: line('M-14,-14L-30,56M0,-14V60M14,-14L30,56', '#FFE066', 6),
  }),
  cel('M-50,-58L-22,-44L-50,-30zM50,-58L22,-44L50,-30z', '#FF9AD0', { line: 3.5 }),
);
/**
 * At size 60 the ants are half their drawn height, so their feelers end near y -61 and the heart
 * at -74 floats above and between them.
 */
const bench_ = stack(
  line('M-60,40V-4H60V40', '#3D2436', 15),
  line('M-60,40V-4H60V40', '#C9D3E2', 8),
  at(ant(60), -26, 2),
  at(ant(60), 26, 2),
  prop('red-heart', 30, { y: -74 }),
);
/**
 * The glow is painted over the top of the post and under the flame, which keeps the flame crisp.
 */
const lampPost = stack(
  line('M0,56V-20', '#3D2436', 13),
  line('M0,56V-20', '#5B7FB5', 6),
  fill(ellipse(0, -36, 34), '#FFF2B0', { opacity: 0.7 }),
  cel('M0,-62Q18,-36 0,-18Q-18,-36 0,-62z', '#FFF6E3'),
);
/**
 * Twelve dots in four columns and three rows, x from -48 to 48 and y from -13 to 13, with one
 * larger ant at the right-hand end.
 */
const march = stack(
  fill(ellipse(0, 0, 80, 40), '#FFFFFF'),
  [0, 1, 2, 3].map((i) => [-1, 0, 1].map((j) => fill(ellipse(i * 32 - 48, j * 13, 5, 3.5), '#A89BB8'))),
  at(ant(54), 62, 16),
);
/**
 * The first station of the trail: in the rules find 4 needs this one, 5 needs 4, 8 needs 5 and 2
 * needs 8.
 */
const track = stack(
  line('M-80,18Q-20,20 0,0T76,-26', '#B8A8C8', 9, { dash: '12 8' }),
  line('M-76,34Q-14,36 8,14T80,-10', '#B8A8C8', 9, { dash: '12 8' }),
  cel(polygon([60, -46], [86, -50], [92, -26], [66, -22]), '#FFFFFF', { line: 3.5 }),
);
/**
 * Exported as `hall`, the place where `lump` has to be dropped. The doorway is painted over the
 * shell and reaches below its jagged rim.
 */
const egg = stack(
  fill(ellipse(0, 34, 60, 14), '#3D2436', { opacity: 0.2 }),
  cel('M-46,30Q-52,-44 0,-50Q52,-44 46,30L30,20L14,32L0,20L-14,32L-30,20z', '#FFF6E3'),
  fill('M-14,30V4Q0,-14 14,4V30z', '#FFD66B'),
);
/** What the naked eye sees of it all: specks, a thread, a glint, and somebody in a hurry. */
const specks = stack(
  line('M196,684Q250,676 300,640', '#B8A8C8', 5, { dash: '8 8' }),
  [0, 1, 2, 3].map((i) => cel(ellipse(210 + i * 17, 440 + (i % 2) * 9, 10, 6), '#FFFFFF', { line: 2.5 })),
  line('M346,548L398,534', INK, 10),
  line('M346,548L398,534', '#E8C48A', 5),
  cel(ellipse(200, 548, 25, 20), '#4FB59A', {
    line: 3,
    inside: fill([-7, 7].flatMap((x) => [-6, 6].map((y) => ellipse(200 + x, 548 + y, 3.6))).join(''), INK),
  }),
  line('M520,448q11,-20 20,-6t20,-8', '#4F8FD9', 7),
  line('M526,550V530H560V550', INK, 9),
  line('M526,550V530H560V550', '#C9D3E2', 4),
  cel('M640,426Q652,440 640,454Q628,440 640,426z', '#F4D9A6', { line: 3 }),
  [
    [596, 606, -20],
    [626, 598, -24],
    [654, 586, -34],
  ].map(([x = 0, y = 0, turn]) => prop('ant', 22, { x, y, turn, line: 1.5 })),
);
/**
 * Turned by 74 degrees about its own origin; the callers then choose the place. Only the size and
 * one of two moods vary: 1.86 on the floor, 3.1 at the feast and 1.5 on the banner.
 */
const lying = (scale: number, mood: 'shock' | 'happy') =>
  at(centred(headOf({ ...LOOKS.duanAn, mood, look: 1 })), 0, 0, { scale, turn: 74 });
/** Grandpa's jar: full, but for one. */
const jar = stack(
  cel('M-66,-150H66Q84,-130 84,-100V-14Q84,0 66,0H-66Q-84,0 -84,-14V-100Q-84,-130 -66,-150z', '#D9F1FA'),
  clipTo(
    stack(
      Array.from({ length: 22 }, (_, i) =>
        at(
          cel(roundRect(-15, -15, 30, 30, 4), '#FFFFFF', { line: 3 }),
          (i % 6) * 31 - 76 + (Math.floor(i / 6) % 2) * 14,
          -16 - Math.floor(i / 6) * 27,
          { turn: ((i * 37) % 30) - 15 },
        ),
      ),
    ),
    'M-78,-104H78V-6H-78z',
  ),
  // Grandpa is still counting: the lid is off.
  cel(roundRect(-74, -160, 148, 16, 7), '#BFE3F0'),
  at(plaque('糖', 40, { colour: '#FFF3D6' }), 0, -62),
);
/**
 * A chequered floor in simple perspective, from `horizon` down to 780. The colours are base,
 * second tile and joints, in that order.
 */
const tiles = (horizon: number, colours: readonly [string, string, string]) =>
  stack(
    fill(path`M0,${horizon}H1000V780H0z`, colours[0]),
    [0, 1, 2, 3].flatMap((row) => {
      // Five edges bound four rows that deepen towards the viewer. With a horizon of 300 they lie
      // at 300, 362.4, 472.8, 626.4 and 876; the last is past 780, so the front row runs off the
      // picture.
      const y = [0, 0.13, 0.36, 0.68, 1.2].map((t) => horizon + t * (780 - horizon));
      // Each column spans the lines `col` and `col + 1`. The 8 added below keeps the sum positive,
      // since the remainder of a negative odd number would be -1 and the tile would be lost. Cells
      // of the other colour yield false instead of a shape, and the base shows through.
      return [-3, -2, -1, 0, 1, 2].map((col) => {
        const x = (c: number, h: number) => 500 + c * (150 + (h - horizon) * 0.42);
        const [from = 0, to = 0] = [y[row], y[row + 1]];
        return (
          (row + col + 8) % 2 === 1 &&
          fill(
            polygon([x(col, from), from], [x(col + 1, from), from], [x(col + 1, to), to], [x(col, to), to]),
            colours[1],
          )
        );
      });
    }),
    line([0.13, 0.36, 0.68].map((t) => path`M0,${horizon + t * (780 - horizon)}H1000`).join(''), colours[2], 6),
  );
/**
 * The wall behind both big scenes. It reaches down to 500 because the tiles of `feast` only begin
 * at 470; in `floor` they begin at 300 and cover the rest.
 */
const kitchen = stack(
  fill('M0,0H1000V500H0z', '#CFB894'),
  fill('M0,0H1000V60H0z', '#F6E3C4'),
  cel('M-20,40H1020V250H-20z', '#5FB59A', {
    inside: line('M180,60V240M400,60V240M640,60V240M860,60V240', '#46997F', 6),
  }),
  fill('M0,254H1000V300H0z', INK, { opacity: 0.3 }),
);
/**
 * Painted from back to front: legs, coat, head, then the arm and hand that reach past the face.
 * Each leg row gives its start and its foot, and the shoe is drawn relative to the foot. `specks`
 * goes last and is already in scene coordinates, so it has to be redrawn if the floor is
 * rearranged.
 */
const floor = ownScene(
  kitchen,
  tiles(300, ['#CFE3DE', '#E9F3EF', '#9DB8B2']),
  fill(ellipse(354, 372, 250, 24), INK, { opacity: 0.18 }),
  // The great detective lies on his belly, his feet in the air like a boy with a book.
  [
    [716, 300, 668, 158],
    [686, 290, 606, 166],
  ].map(([x = 0, y = 0, toX = 0, toY = 0]) =>
    stack(
      rod(path`M${x},${y}L${toX},${toY}`, '#5A4632', 46),
      cel(
        path`M${toX - 26},${toY + 8}L${toX + 24},${toY - 8}Q${toX + 14},${toY - 44} ${toX - 16},${toY - 46}Q${toX - 66},${toY - 52} ${toX - 72},${toY - 24}Q${toX - 50},${toY - 2} ${toX - 26},${toY + 8}z`,
        '#3A2C3E',
      ),
    ),
  ),
  cel('M430,372Q436,262 520,266Q590,272 636,236Q730,206 768,290L772,372z', '#A8713F', {
    inside: stack(
      line('M596,262Q612,310 604,372', '#7E5230', 9),
      fill(roundRect(650, 272, 60, 46, 8), '#8E5C34'),
      line(roundRect(650, 272, 60, 46, 8), '#7E5230', 5),
    ),
  }),
  at(lying(1.86, 'shock'), 346, 246),
  rod('M544,330Q524,400 486,418', '#A8713F', 44),
  cel(ellipse(470, 424, 30, 25), '#FFD2A8', { inside: line('M448,418h16M446,430h18', INK, 4) }),
  at(jar, 752, 396, { scale: 0.84 }),
  fill(ellipse(764, 462, 70, 24), '#A8DDF2'),
  fill(ellipse(432, 662, 74, 28), '#FFFFFF'),
  specks,
);
/**
 * `size` is half the width, so `cube(104)` is 208 wide; the height runs from -size to 0.86 size.
 * The six specks are spread by remainders instead of chance, so each cube looks the same every
 * time. Line width 6 and speck radius 4 do not scale and weigh more on a small cube such as
 * `lump`.
 */
const cube = (size: number) =>
  stack(
    cel(
      polygon(
        [-size, -size * 0.7],
        [0, -size],
        [size, -size * 0.7],
        [size, size * 0.5],
        [0, size * 0.86],
        [-size, size * 0.5],
      ),
      '#FFFFFF',
    ),
    line(
      path`M${-size},${-size * 0.7}L0,${-size * 0.36}L${size},${-size * 0.7}M0,${-size * 0.36}V${size * 0.86}`,
      '#C9D3EE',
      6,
    ),
    fill(
      [0, 1, 2, 3, 4, 5]
        .map((i) => ellipse(((i * 53) % 100) * 0.016 * size - size * 0.8, ((i * 37) % 60) * 0.01 * size, 4))
        .join(''),
      '#C9D3EE',
    ),
  );
/**
 * The same wall with a lower horizon and a much larger head. The poles stand at 500 plus or minus
 * 296, which is where the string begins and ends, 204 and 796.
 */
const feast = ownScene(
  kitchen,
  tiles(470, ['#CFE3DE', '#E9F3EF', '#9DB8B2']),
  fill(ellipse(470, 500, 330, 26), INK, { opacity: 0.2 }),
  at(lying(3.1, 'happy'), 430, 300),
  // His own arm, which brings one more.
  at(arm('fist', { sleeve: '#A8713F', size: 1.7, holds: at(cube(44), 62, 10, { turn: 52 }) }), 690, 340, {
    flip: true,
    turn: -52,
  }),
  [-1, 1].map((side) => rod(path`M${500 + side * 296},560V388`, '#5B7FB5', 9)),
  line('M204,392Q500,470 796,392', INK, 5),
  Array.from({ length: 9 }, (_, i) => {
    // The middle of each of nine equal parts, from about 0.06 to 0.94, so no flag hangs on a pole.
    const t = (i + 0.5) / 9;
    // The string is a curve with its control point at 470, so it sags by 156 t(1 - t); the flags
    // follow with 150 and start 4 lower. In the middle, t = 0.5, the string is at 431 and the flag
    // at 433.5. Change both if the string moves.
    return cel(
      path`M${204 + t * 592 - 18},${396 + 150 * t * (1 - t)}h36l-18,34z`,
      [C.red, C.yellow, C.pink][i % 3] ?? C.red,
      { line: 3.5 },
    );
  }),
);
/** As long as a tile. */
const board = stack(
  cel('M-330,0H330L346,150H-346z', '#FFFFFF', {
    inside: fill(Array.from({ length: 9 }, (_, i) => ellipse(-320 + i * 80, 150, 40, 26)).join(''), '#F2C9D8'),
  }),
  cel(roundRect(-340, -14, 680, 26, 8), '#FFF3F7'),
  // The grain that was missing.
  at(cube(84), 0, -86),
  cel(
    'M-86,-146L0,-116L86,-146V-118Q70,-96 56,-118Q40,-84 28,-104Q14,-72 0,-92Q-14,-72 -28,-104Q-40,-84 -56,-118Q-70,-96 -86,-118z',
    C.pink,
  ),
  at(ant(84, { wears: topHat }), -30, -146),
  at(ant(84, { wears: veil }), 30, -146),
  prop('red-heart', 40, { y: -250 }),
  [-270, -200, -130, 130, 200, 270].map((x, i) =>
    at(prop(i % 2 ? 'bouquet' : 'fluent:clinking-glasses', 44, { line: 3 }), x, -34),
  ),
);
/**
 * Paired by position with the nine sizes in `crowd`. A guest added here without a size there would
 * get undefined, and `ant` would fall back to 60, far smaller than the rest.
 */
const GUESTS: readonly Parameters<typeof ant>[1][] = [
  { holds: glass },
  { holds: prop('bouquet', 44, { line: 3 }) },
  { holds: glass, wears: cel('M-18,-112L0,-150L18,-112z', C.yellow, { line: 3.5 }) },
  { holds: prop('camera', 40, { line: 3 }) },
  { wears: cel(path`M-24,-108q24,-26 48,0q10,4 12,10h-60z`, C.blue, { line: 3.5 }), holds: glass },
  { holds: prop('balloon', 54, { y: -16, line: 3 }) },
  { holds: glass },
  { holds: prop('wrapped-gift', 42, { line: 3 }), wears: cel(ellipse(18, -112, 9), C.pink, { line: 3 }) },
  { holds: glass },
];
/**
 * Guests stand 73 apart from -292 to 292, so the row is centred on its origin. The remainder gives
 * each a different foot height between 0 and 29, and every fourth one is flipped. Later guests
 * overlap earlier ones.
 */
const crowd = stack(
  GUESTS.map((look, i) =>
    at(ant([124, 104, 146, 112, 132, 98, 140, 110, 128][i], look), -292 + i * 73, (i * 17) % 30, { flip: i % 4 === 3 }),
  ),
);

/**
 * Numbered keys are the finds, named ones the props and scenes. `match`, `snout` and `salt` must
 * keep their names, since the rules tie a remark to each when the lens is dropped on it. `lump`
 * and find 6 are the same cube at 26 and 34, the second with sparkles, because dropping the first
 * on `hall` counts as finding the other. In `party` the plaque comes last so that nothing covers
 * its words.
 */
export default pictures('f20694', {
  bg: floor,
  hall: egg,
  lump: cube(26),
  salt: stack(
    [0, 1, 2]
      .map((_i) => cel(roundRect(-8, -8, 16, 16, 3), '#FFFFFF', { line: 3 }))
      .map((grain, i) => at(grain, i * 20 - 20, (i % 2) * 10, { turn: i * 25 })),
  ),
  match: stack(
    line('M-30,10L28,-8', INK, 11),
    line('M-30,10L28,-8', '#E8C48A', 6),
    line('M4,-1L28,-8', '#5A4A5E', 7),
    cel(ellipse(30, -9, 8, 7), '#3D2436', { line: 3 }),
  ),
  // Burnt in the middle of the way.
  burnt: stack(
    line('M-84,22H-16M30,28L76,22', '#3D2436', 19),
    line('M-84,22H-22', '#E8C48A', 10),
    line('M-40,22H-18M32,28L76,22', '#5A4A5E', 11),
    cel('M-22,34Q-16,-6 10,-2Q34,0 34,30Q44,52 8,50Q-28,52 -22,34z', '#C9702A', {
      inside: line('M-6,12Q6,2 18,12', '#FFC27A', 7),
    }),
    prop('fire', 44, { x: 74, y: -6, line: 3 }),
  ),
  snout: cel(ellipse(0, 0, 25, 20), '#FF9AB8', {
    line: 3,
    inside: fill(ellipse(-8, 0, 4, 6) + ellipse(8, 0, 4, 6), INK),
  }),
  pig: prop('pig-face', 150),
  cloth: cel('M-84,-40Q-20,-56 40,-40L88,-30Q70,10 86,44Q20,58 -30,42L-90,50Q-70,0 -84,-40z', '#F2B45A', {
    inside: line('M-60,-46L-50,46M0,-50L6,50M56,-40L54,48', '#D98A3E', 8),
  }),
  // Behind the shell it is still being iced.
  party: stack(
    cel('M-290,250Q-330,-260 0,-290Q330,-260 290,250z', '#FFF6E3'),
    cel('M-250,230Q-280,-220 0,-246Q280,-220 250,230z', '#FFE1A0'),
    cel('M-170,110H170L184,230H-184z', '#FFFFFF', { inside: line('M-176,140H176', C.pink, 8) }),
    at(cube(104), 0, 20),
    prop('sparkles', 90, { x: 96, y: -96 }),
    at(ant(190, { holds: prop('paintbrush', 70, { y: -14 }) }), -176, 226),
    at(ant(190, { wears: topHat }), 186, 226, { flip: true }),
    at(plaque('非请莫舔', 34, { colour: C.red }), 0, -170),
  ),
  feast,
  board,
  crowd,
  1: track,
  2: tower,
  3: march,
  4: bridge,
  5: boat,
  6: stack(cube(34), prop('sparkles', 44, { x: 34, y: -34 })),
  7: laundry,
  8: plaza,
  9: dress,
  10: bench_,
  11: stack(prop('fallen-leaf', 92), at(words('请', 26, { colour: '#FFF6E3' }), 0, 4)),
  12: lampPost,
  banner: card.plain(
    card.ground('plain', '#CFE3DE'),
    [lying(1.5, 'shock'), 120, 70],
    [ant(104, { wears: topHat }), 236, 186],
    [ant(104, { wears: veil }), 286, 190],
  ),
});
