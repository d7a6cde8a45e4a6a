/** A maths problem from the side, as it is printed: a pool that fills and empties, and the man who has to time it. */
import {
  at,
  C,
  cage,
  cel,
  creature,
  type Drawing,
  ellipse,
  fill,
  guest,
  INK,
  light,
  line,
  oldTelevision,
  ownScene,
  ownScreen,
  path,
  person,
  pictures,
  polygon,
  poster,
  potted,
  prop,
  rod,
  roundRect,
  shade,
  small,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * One blue for the pool, the streams, the drops and the small tank in find 9, so they change
 * together. The see-through look is set at the use: 0.42 in the pool, 0.55 in full.
 */
const WATER = '#5CC4F2';
/**
 * Joins the rim in the scene with the basin's rim in the closing picture, which show the same
 * pool.
 */
const TILE = '#8FD0E8';
const GREY = '#AEB9D6';
/**
 * Spread first into dad, beaten and the figure on the banner, so a mood or pose written after it
 * adds to the same man. The const assertion keeps the literal types, where plain strings would
 * widen.
 */
const DAD = { hair: 'crew', outfit: 'shirt', colour: '#FFFFFF', legs: '#4A5A8C', wears: ['glasses'] } as const;

/**
 * Shared by the standing girl and the bather, who must be recognisable as one person.
 */
const ANJING = { age: 'child', sex: 'f', hair: 'twin', outfit: 'school' } as const;

/**
 * Draws the same path three times, from wide to narrow: ink, colour, then a highlight of a quarter
 * of the width. The ink is ten wider, which leaves an outline of five on either side. A width of
 * 26 gives strokes of 36, 26 and 6.5.
 */
const tube = (way: string, width: number, colour: string) =>
  stack(line(way, INK, width + 10), line(way, colour, width), line(way, light(colour, 0.5), width / 4));
/**
 * Later places are drawn over earlier ones, so a pile is listed from the bottom row up.
 */
const melons = (...places: [x: number, y: number, size: number][]) =>
  places.map(([x, y, size]) => prop('watermelon', size, { x, y, line: 3.5 }));

/** Squared paper with a margin. */
const paper = (height: number) =>
  stack(
    fill(path`M0,0H1000V${height}H0z`, '#FFFBEF'),
    line(Array.from({ length: 21 }, (_, i) => path`M${i * 50},0V${height}`).join(''), '#E2EDF2', 3),
    line(Array.from({ length: height / 50 }, (_, i) => path`M0,${i * 50 + 10}H1000`).join(''), '#E2EDF2', 3),
  );
/**
 * A height of 800 gives the paper 16 rows, at y 10 to 760; keep heights to multiples of 50 or the
 * last part goes without a line. The ticks make the ground a ruler: a long one comes at every
 * fifth step, at x 10, 260, 510 and 760.
 */
const page = ownScene(
  paper(800),
  line('M306,0V780', '#F4A6A6', 5),
  line('M0,650H1000', INK, 12),
  Array.from({ length: 20 }, (_, i) => line(path`M${i * 50 + 10},650v${i % 5 ? 14 : 24}`, INK, 6)),
);

/**
 * Has room for a single character: at size 32 it fits the circle of 50, while two would need 64.
 */
const badge = (name: string, colour: string) =>
  stack(cel(ellipse(0, 0, 25), colour, { line: 4 }), at(words(name, 32, { colour: '#FFFFFF' }), 0, 0));

/** The basin from the side, on a cupboard with three doors missing. Origins in the middle of the floor between them. */
const tank = stack(
  cel(roundRect(-166, -200, 332, 210, 8), '#E4F6FC'),
  line('M140,-30h36', INK, 42),
  line('M140,-30h40', GREY, 30),
  cel(ellipse(138, -30, 20), '#4A4F78', { line: 4 }),
);
/**
 * The origin is the middle of the top edge. With the tank at the same origin, the tank's floor
 * reaches ten units down over that edge. The two posts at -52 and 52 divide the back into three
 * nearly equal openings.
 */
const cupboard = stack(
  cel(roundRect(-170, 0, 340, 156, 6), '#C98A5A'),
  fill(roundRect(-154, 16, 308, 130, 4), '#8A5A44'),
  line('M-52,14V148M52,14V148', '#C98A5A', 10),
);
/**
 * The ripple adds up to 7 times 40 plus 36, or 316, which leaves eight units to the tank wall on
 * either side. The white line repeats the same steps, so change both paths together. Nothing clips
 * the water: when the rules move the pool by 56, the surface goes from -170 to -114 and the flat
 * foot sinks from 0 to 56.
 */
const water = stack(
  fill('M-158,0V-170q20,-9 40,0t40,0t40,0t40,0t40,0t40,0t40,0t36,0V0z', WATER, { opacity: 0.42 }),
  line('M-158,-170q20,-9 40,0t40,0t40,0t40,0t40,0t40,0t40,0t36,0', '#FFFFFF', 7),
);
/**
 * Overhangs the 332-wide tank by 14 at either side. The two slanted glints belong to the glass
 * below, but they are kept here so that they go wherever the rim is layered.
 */
const rim = stack(
  cel(roundRect(-180, -16, 360, 26, 6), TILE, {
    inside: line(Array.from({ length: 9 }, (_, i) => path`M${i * 40 - 160},-20v40`).join(''), '#FFFFFF', 5),
  }),
  line('M-150,40L-120,130M-126,36L-108,90', '#FFFFFF', 8, { opacity: 0.7 }),
);
/**
 * The origin is the mouth of the pipe, and inflow starts at its own origin too, so both can take
 * the same spot. The collar is 52 wide to cover the pipe's 36-wide outline. The valve stem starts
 * at y -54, right on top of the pipe.
 */
const inlet = stack(
  tube('M-260,-40H-30Q0,-40 0,0', 26, GREY),
  cel(roundRect(-26, -4, 52, 18, 5), '#7C86B4'),
  rod('M-70,-54V-78M-92,-78h44', C.red, 10, { line: 5 }),
);
/**
 * Tapers from 48 to 34, with the knob at the wide end. A turn of -90 points the narrow end to the
 * right, towards the drain in the tank's right wall. On the chain the plug hangs 80 down, which
 * puts the knob at y 56, over the chain's end at 52.
 */
const plug = stack(
  cel(polygon([-24, -22], [24, -22], [17, 22], [-17, 22]), C.red),
  cel(ellipse(0, -24, 9), GREY, { line: 4 }),
);
/**
 * The same stopwatch is in his second hand before and after the sum is solved.
 */
const watch = prop('stopwatch', 84);
/**
 * Shared by the running hose, the dry one and the one in the closing picture, so that it stays the
 * same hose.
 */
const hose = '#55B95A';

/**
 * The contents are stacked on top of the screen and not clipped by it, so they must keep within
 * 244 to either side and 164 up and down. The meadow in tvBig fits exactly: it starts at y 60 and
 * is 104 high, which ends at 164.
 */
const panel_ = (...inside: Drawing[]) =>
  stack(
    cel(roundRect(-270, -190, 540, 380, 30), '#43304A'),
    fill(roundRect(-244, -164, 488, 328, 14), '#BFE3F5'),
    inside,
  );
/** One painter from each end; nobody has asked what happens where they meet. */
const painted = stack(
  cel(roundRect(-64, -74, 128, 148, 4), '#FFF6E3', {
    inside: stack(fill('M-70,-80h48v160h-48z', '#7FCBEA'), fill('M22,-80h50v160h-50z', '#FF9DB8')),
  }),
  at(small(person({ as: 'builder', side: 'right', armsDo: [undefined, { to: [70, 250] }] }), 0.32), -36, 70),
  at(small(person({ as: 'builder', side: 'left', armsDo: [undefined, { to: [-70, 250] }] }), 0.32), 36, 70),
);
/**
 * One drawing serves both the creature and find 10, so the two cannot differ.
 */
const dog = prop('dog', 96);
/**
 * The lower edge zigzags between y 14 and 24, which makes the end look torn. It is find 1 and also
 * hangs on his chest in beaten, shifted down by 12.
 */
const tie = cel(
  polygon([-11, -32], [11, -32], [8, -20], [17, 16], [10, 24], [4, 14], [-3, 24], [-10, 14], [-16, 22], [-8, -20]),
  C.red,
);

/**
 * Names and numbers here are the handles for the rules, so renaming one means changing both. The
 * closing pieces basin, full and dry are drawn in page coordinates, not around an origin of their
 * own, and fit only when placed alike. The water in full spans x 176 to 574, six units inside the
 * basin's 170 to 580. Its outlet ends at 610, and the hose in dry starts at 606 on the same
 * height, 1110, so the joint is covered.
 */
export default pictures('f21874', {
  bg: page,
  tank,
  cupboard,
  pool: water,
  rim,
  inlet,
  inflow: stack(rod('M0,0V150', WATER, 15), line('M-2,0V150', '#DDF5FF', 4)),

  plug: at(plug, 0, 0, { turn: -90 }),
  chain: stack(line('M0,0V52', '#7C86B4', 6, { dash: '2 9' }), at(plug, 0, 80)),
  outflow: stack(tube('M0,0Q40,0 40,40', 20, hose), rod('M42,50Q50,110 48,170', WATER, 14)),
  dryHose: stack(tube('M0,0Q40,0 40,40V84', 20, hose), cel('M40,112q-16,26 0,32q16,-6 0,-32z', WATER, { line: 4 })),
  left: prop('locomotive', 130, { flip: true }),
  right: prop('locomotive', 130),
  jia: badge('甲', C.red),
  yi: badge('乙', C.blue),
  paws: stack(
    line('M-206,0H206', '#B08A6A', 6, { dash: '16 12' }),
    line('M-188,-14L-208,0L-188,14M188,-14L208,0L188,14', '#B08A6A', 6),
    prop('paw-prints', 40, { x: -90, turn: 90, line: 3 }),
    prop('paw-prints', 40, { x: 110, turn: -90, line: 3 }),
  ),
  out: stack(prop('rabbit', 70), prop('red-apple', 38, { x: -34, y: 22 })),
  bucket: prop('bucket', 92),
  dad: guest('爸爸', {
    ...DAD,
    mood: 'doubt',
    look: -1,
    armsDo: [{ to: [-78, 250] }, { to: [52, 176] }],
    holds: [at(prop('umbrella', 260), 40, -84, { turn: 6 }), watch],
  }),
  anjing: guest('安静', { ...ANJING, mood: 'doubt', look: 1 }),
  // The same sum, done: the plug is in, and what used to run out is a single drop.
  solved: ownScreen(
    paper(1750),
    at(words('边进水边放水，几时能满？', 46), 500, 474),
    line('M0,1216H1000', INK, 14),
    at(words('答：塞上塞子', 54, { colour: C.red }), 500, 1286),
  ),
  basin: stack(
    cel(roundRect(170, 800, 410, 412, 10), '#E4F6FC'),
    cel(roundRect(150, 782, 450, 36, 8), TILE, {
      inside: line(Array.from({ length: 11 }, (_, i) => path`M${i * 40 + 170},776v48`).join(''), '#FFFFFF', 6),
    }),
  ),
  bather: guest('安静', {
    ...ANJING,
    mood: 'smug',
    look: 1,
    pose: 'sit',
    shadow: false,
    armsDo: ['hips', { to: [92, 176] }],
    holds: [undefined, prop('watermelon', 96, { x: 20, y: -8 })],
  }),
  full: stack(
    fill('M176,836q25,-12 50,0t50,0t50,0t50,0t50,0t50,0t50,0t48,0V1206H176z', WATER, { opacity: 0.55 }),
    line('M176,836q25,-12 50,0t50,0t50,0t50,0t50,0t50,0t50,0t48,0', '#FFFFFF', 8),
    line('M204,880V1010M232,880V940', '#FFFFFF', 10, { opacity: 0.7 }),
    line('M556,1110h50', INK, 66),
    line('M560,1110h50', GREY, 52),
    at(plug, 548, 1110, { turn: -90, scale: 2 }),
  ),
  beaten: guest('爸爸', {
    ...DAD,
    mood: 'shock',
    look: -1,
    tilt: -6,
    bears: { chest: at(tie, 0, 12) },
    armsDo: [{ to: [-62, 262] }, { to: [56, 180] }],
    holds: [undefined, watch],
  }),
  dry: stack(
    tube('M606,1110Q668,1110 652,1010Q640,914 696,890', 30, hose),
    cel(ellipse(702, 888, 15, 23), '#2F7A3A', { line: 5 }),
    cel('M716,912q-20,32 0,40q20,-8 0,-40z', WATER, { line: 4 }),
  ),
  apples: stack(prop('red-apple', 50, { x: -22 }), prop('red-apple', 50, { x: 24 })),
  chinese: stack(
    at(cel(roundRect(-30, -38, 60, 76, 5), '#F29A2E'), 0, 0),
    fill(roundRect(-20, -26, 40, 34, 3), '#FFF6E3'),
    at(words('语文', 19), 0, -9),
  ),
  banner: poster(
    '#5CC94C',
    'rays',
    [person({ ...DAD, pose: 'up', mood: 'scared' }), 151, 318, { scale: 0.62 }],
    [
      stack(
        melons(
          [-112, 0, 66],
          [-56, 0, 66],
          [0, 0, 66],
          [56, 0, 66],
          [112, 0, 66],
          [-84, -44, 66],
          [-28, -44, 66],
          [28, -44, 66],
          [84, -44, 66],
        ),
      ),
      151,
      62,
    ],
  ),
  wall: stack(
    cel(roundRect(-70, -80, 140, 160, 6), '#FFF1B8'),
    at(words('第三题', 38), 0, -34),
    line('M-46,10H46M-46,36H20', '#C9B07A', 6),
  ),
  /** Two of the sixty didn't fit. */
  bagClosed: stack(
    [-26, 28].map((x) =>
      cel(ellipse(x, -52 - (x > 0 ? 8 : 0), 31, 29), '#5CB85A', {
        inside: line(`M${x - 16},-90q-10,36 0,60M${x},-92q4,36 0,60M${x + 16},-90q12,36 2,60`, '#2F7A3A', 7),
      }),
    ),
    prop('briefcase', 124),
  ),
  bagOpen: stack(cel(roundRect(-58, -104, 116, 74, 10), '#6E4434'), prop('briefcase', 124)),
  tvBig: panel_(fill(roundRect(-244, 60, 488, 104, 0), '#8FC77F'), line('M-244,60H244', '#5A4A5E', 8)),
  phoneBig: stack(
    cel(roundRect(-170, -290, 340, 580, 40), '#43304A'),
    fill(roundRect(-150, -254, 300, 508, 16), '#DDF5E0'),
    at(words('乙', 120, { colour: INK }), 0, -40),
    at(words('我出发了，你呢', 34, { colour: INK }), 0, 40),
    prop('telephone-receiver', 90, { y: 140 }),
  ),
  saveBig: stack(
    cel(roundRect(-230, -230, 460, 460, 24), '#8A7A9C'),
    fill(roundRect(-196, -196, 392, 392, 12), '#43304A'),
    cel(roundRect(-110, -140, 220, 280, 8), '#E0453A'),
    at(words('答案', 64, { colour: '#FFE9BC' }), 0, -40),
    at(words('略', 80, { colour: '#FFE9BC' }), 0, 70),
  ),
  1: tie,
  2: stack(
    [-64, 0, 64].map((x) => at(potted(prop('deciduous-tree', 70, { y: -30 }), { width: 40 }), x, 0)),
    line('M-60,16H60M-60,8v16M0,8v16M60,8v16', C.red, 5),
  ),
  3: painted,
  4: small(cage(150, stack(prop('chicken', 70, { x: -28, y: -32 }), prop('rabbit', 66, { x: 28, y: -32 }))), 0.68),
  5: small(oldTelevision(), 0.5),
  6: stack(melons([-30, 0, 50], [26, 0, 50], [0, -28, 50])),
  7: stack(prop('mobile-phone', 66), line('M-34,-26q-10,14 0,28M34,-26q10,14 0,28', C.red, 6)),
  8: stack(
    cel(roundRect(-50, -50, 100, 100, 10), '#8A7A9C', { shade: shade('#8A7A9C', 0.2) }),
    cel(ellipse(0, 0, 25), '#C9C1E2'),
    line('M-14,0h28M0,-14v28', INK, 5),
    cel(roundRect(-40, 48, 20, 12, 3), '#5A4A5E'),
    cel(roundRect(20, 48, 20, 12, 3), '#5A4A5E'),
  ),
  9: stack(
    cel(roundRect(-60, -34, 120, 76, 6), '#E4F6FC', { inside: fill(roundRect(-64, -6, 128, 50, 0), WATER) }),
    rod('M-84,-44h34v14M60,30h24v16', GREY, 6, { line: 3.5 }),
  ),
  dog: creature('狗', dog),
  10: dog,
});
