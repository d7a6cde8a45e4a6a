/** The meeting room on the last night of the year: the bonus is drawn in crayon, and so is what it buys. */
import {
  armchair,
  at,
  banknote,
  bust,
  C,
  card,
  cel,
  changing,
  crayoned,
  type Drawing,
  ellipse,
  fill,
  head,
  INK,
  LOOKS,
  line,
  live,
  longTable,
  note,
  onFeet,
  ownScreen,
  path,
  person,
  pictures,
  place,
  polygon,
  prop,
  rod,
  roundRect,
  scene,
  stack,
  stool,
  words,
} from '../../../../kit/index.ts';

/**
 * A size other than 1 is applied before the crayon, so the strokes are laid over the thing at its
 * final size. Whole groups go through this once, not piece by piece.
 */
const drawn = (thing: Drawing, size = 1) => crayoned(size === 1 ? thing : at(thing, 0, 0, { scale: size }));
/**
 * One note, 74 wide around the origin and not yet in crayon, so that piles can be built first. In
 * the heap the notes stand 84 apart, and the two of the lower row sit at -42 and 42, under the
 * gaps.
 */
const cash = stack(
  cel(roundRect(-37, -22, 74, 44, 6), '#8FD6A0'),
  line(ellipse(0, 0, 11), '#2E7A4A', 5),
  line('M-28,-10h8M20,10h8', '#2E7A4A', 4),
);
/**
 * The lid covers y -46 to -30 and is drawn after the cup, so it hides the rim at -34. The
 * chopsticks start at -46, right on top of the lid.
 */
const noodles = stack(
  cel('M-44,-34H44L34,40H-34z', '#E8455E', { inside: fill('M-46,-8h92v22h-92z', '#FFE08A') }),
  cel(roundRect(-50, -46, 100, 16, 8), '#FFF6E3'),
  line('M20,-46l26,-44M8,-46l26,-48', '#C98A4E', 6),
);
/**
 * The card starts at 28, halfway down the slot that runs from 22 to 34, and is drawn after it, so
 * it seems to stick out of the clock. The hands show three o'clock.
 */
const punchClock = stack(
  cel(roundRect(-44, -64, 88, 128, 12), '#8E9BD0'),
  cel(ellipse(0, -24, 28), '#FFFFFF', { line: 3 }),
  line('M0,-24v-16M0,-24h12', INK, 4),
  cel(roundRect(-30, 22, 60, 12, 3), '#4A4763', { line: 3 }),
  cel(polygon([-20, 28], [20, 28], [20, 62], [-20, 62]), '#FFF6E3', { line: 3 }),
);
/**
 * The paper comes last and ends at -20, 6 below the upper edge of the head, so it lies in front of
 * the head as if just going in. The head in turn covers the top 4 of the box.
 */
const shredder = stack(
  cel(roundRect(-48, 0, 96, 84, 8), '#7A8FB5', {
    inside: line('M-30,20v48M-10,20v48M10,20v48M30,20v48', '#5B6E94', 5),
  }),
  cel(roundRect(-58, -26, 116, 30, 8), '#4A4763'),
  cel(polygon([-28, -70], [28, -70], [28, -20], [-28, -20]), '#FFFFFF', {
    line: 3,
    inside: line('M-18,-56h36M-18,-44h30', '#B9AFC6', 4),
  }),
);
/**
 * The colour is also the switch between the two plans. Exactly '#7A8FB5' gives the office one,
 * with title, magnets and three rows of shifts; anything else gives seven suns. Changing that blue
 * at the call alone would turn the office plan into the sunny one. The suns go up and down in
 * turn: the first is at -57, -14, the second at -38, 20.
 */
const rota = (colour: string) =>
  stack(
    cel(roundRect(-74, -58, 148, 116, 6), '#FFFFFF'),
    fill(roundRect(-74, -58, 148, 28, 0), colour),
    // Paper on the board, held by two magnets.
    colour === '#7A8FB5' && [
      at(words('排班表', 22, { colour: '#FFFFFF' }), 0, -44),
      [-66, 66].map((x) => cel(ellipse(x, -56, 10), C.red, { line: 4 })),
    ],
    [0, 1, 2, 3, 4, 5, 6].map((i) =>
      colour === '#7A8FB5'
        ? line(path`M${-62 + i * 20},-20h12M${-62 + i * 20},4h12M${-62 + i * 20},28h12`, '#5A5470', 9)
        : prop('sun', 24, { x: -57 + i * 19, y: -14 + (i % 2) * 34, line: 2 }),
    ),
  );
/**
 * Row 0 has three glasses, row 1 two and row 2 one. Taking off half of 2 - row centres each row:
 * -54, 0, 54, then -27, 27, then 0. Rows rise by 56, less than a glass's 62, so they overlap a
 * little and look stacked.
 */
const tower = stack(
  [0, 1, 2].map((row) =>
    Array.from({ length: 3 - row }, (_, i) =>
      prop('tropical-drink', 62, { x: (i - (2 - row) / 2) * 54, y: -row * 56 }),
    ),
  ),
);

/** The room as he sees it. */
const sketch = stack(
  line('M-470,120Q-200,96 0,122T470,112', '#8A6BC8', 12),
  [-290, 290].map((x) =>
    at(cel(roundRect(-90, -80, 180, 160, 4), '#BFE8F7', { inside: line('M0,-80V80M-90,0H90', '#5F9BD0', 9) }), x, -130),
  ),
  at(prop('sun', 120), 0, -200),
);
/** A bite is gone, and something else shows. */
const bread = stack(
  line('M-118,-96q-16,-18 0,-36t0,-36M-84,-116q-16,-18 0,-36t0,-30', '#A9B8D6', 9),
  at(banknote('100', { width: 120 }), 84, -66, { turn: -34 }),
  cel(
    'M-120,6C-124,-66 -60,-112 6,-108Q22,-96 16,-78Q40,-80 42,-56Q68,-60 70,-34Q96,-40 110,-22C126,60 60,112 -6,110C-74,110 -118,70 -120,6z',
    '#F2C47C',
    { inside: line('M-70,-40L-10,-76M-84,12L20,-46M-64,56L60,-8M-20,84L84,30', '#B9783C', 12) },
  ),
);
/**
 * Only the x values are multiplied by side, so the second mitten mirrors the first at the same
 * height. They reach in from -128 and 128 over the edges of the bread, and so need the same
 * position and scale as the bread in scene.ts.
 */
const mitts = stack(
  [-1, 1].map((side) =>
    cel(
      `M${side * 128},-16q${side * -34},-22 ${side * -50},6q${side * -4},26 ${side * 22},34q${side * 40},6 ${side * 50},-14z`,
      C.red,
    ),
  ),
);

/**
 * Each numbered pair is the office thing first and then what the money makes of it in crayon.
 * Partners should keep their origin, or the thing jumps when it changes: both forms of 3 run from
 * -190 to 0 and so stay on the floor, and both plans of 7 are the same sheet. Likewise the two
 * tables are one longTable, once plain and once in crayon. The background goes without board and
 * table because index.ts moves the one and swaps the other. The bread is left out of the crayon,
 * while the mitts that hold it are drawn.
 */
export default pictures('f23199', {
  bg: scene(
    place('officeFloor.meeting', {
      size: 'full',
      time: 'night',
      without: ['board', 'chairLeftFar', 'chairRightFar', 'chairLeft', 'chairRight', 'throne', 'table'],
    }),
  ),
  board: stack(
    cel(roundRect(-500, -350, 1000, 700, 30), '#C9D3E2', { line: 12 }),
    cel(roundRect(-464, -314, 928, 628, 12), '#FFFFFF', { line: 8 }),
    drawn(sketch),
  ),
  // The board has grown until it holds everybody.
  drawnRoom: ownScreen(
    '#FFFDF4',
    drawn(
      stack(
        fill('M0,960H1000V1750H0z', '#E3D4F5'),
        line('M0,960Q260,930 500,962T1000,950', '#8A6BC8', 13),
        [796].map((x) =>
          at(
            cel(roundRect(-84, -100, 168, 200, 4), '#BFE8F7', { inside: line('M0,-100V100M-84,0H84', '#5F9BD0', 9) }),
            x,
            560,
          ),
        ),
        at(prop('sun', 150), 500, 520),
      ),
    ),
  ),
  table: onFeet(longTable({})),
  drawnTable: onFeet(drawn(longTable({}))),
  drawnBoss: onFeet(
    drawn(person({ ...LOOKS.boss, mood: 'laugh', armsDo: [{ to: [-86, 190] }, { to: [86, 190] }], shadow: false })),
  ),
  drawnNuo: onFeet(drawn(person({ ...LOOKS.chengNuo, mood: 'love', pose: 'cheer', look: 1, shadow: false }))),
  mitts: drawn(mitts),
  slip: note(['工资', '条'], { width: 70, height: 64 }),
  projector: prop('film-projector', 90),
  token: drawn(cash),
  banner: card.plain(
    '#F7F5FF',
    [drawn(stack([-1, 0, 1].map((i) => at(cash, i * 84, Math.abs(i) * 8, { turn: i * 8 })))), 178, 48],
    [head({ ...LOOKS.boss, mood: 'smug', look: 1 }), 66, 112, { scale: 0.86 }],
    [drawn(prop('lobster', 110)), 226, 124],
  ),
  boss: live('boss', {
    armsDo: [{ to: [-50, 150] }, 'point'],
    mood: 'smug',
    look: 1,
  }),
  // Behind his back.
  pan: stack(rod('M30,-30L-40,40', '#4A4763', 16), cel(ellipse(60, -60, 54, 50), '#5A5F7C')),
  nuo: live('chengNuo', { pose: 'shrug', mood: 'doubt', look: -1 }),
  cash: drawn(
    stack(
      [-1, 0, 1].map((i) => at(cash, i * 84, 0)),
      [-0.5, 0.5].map((i) => at(cash, i * 84, 54)),
    ),
  ),
  bread,
  ...changing({
    1: [noodles, drawn(prop('lobster', 150))],
    2: [
      stool({ width: 92, colour: '#4FB3F0' }),
      drawn(stack(armchair({ width: 170, colour: '#FFCB3D' }), prop('crown', 76, { y: -196 }))),
    ],
    3: [
      // Felt, and what an office pins on it.
      stack(
        cel(roundRect(-56, -190, 112, 190, 8), '#9FB0D4', {
          inside: line(roundRect(-46, -180, 92, 170, 4), '#7F92BC', 4),
        }),
        at(words('隔板', 30, { colour: '#FFFFFF', line: 6 }), 0, -160),
        at(cel(roundRect(-17, -17, 34, 34, 2), '#FFE08A', { line: 3 }), -24, -112, { turn: -6 }),
        at(cel(roundRect(-17, -17, 34, 34, 2), '#FF9EB8', { line: 3 }), 22, -106, { turn: 7 }),
        at(note([], { width: 56, height: 60 }), -4, -48, { turn: -3 }),
        fill(ellipse(-24, -126, 4) + ellipse(24, -120, 4) + ellipse(-4, -72, 4), C.red),
      ),
      drawn(
        stack(
          cel(roundRect(-60, -190, 120, 190, 8), '#FFFFFF'),
          fill(roundRect(-50, -180, 100, 90, 4), '#9FE0F7'),
          fill(roundRect(-50, -96, 100, 46, 0), '#3F9FE0'),
          fill(roundRect(-50, -50, 100, 40, 0), '#FFE08A'),
          prop('sailboat', 52, { x: 8, y: -104 }),
          prop('sun', 36, { x: -26, y: -152 }),
        ),
      ),
    ],
    4: [
      prop('potted-plant', 110),
      drawn(
        stack(
          prop('palm-tree', 170, { x: -26, y: -40 }),
          prop('palm-tree', 120, { x: 44, y: -14 }),
          prop('coconut', 42, { x: 20, y: 40 }),
        ),
      ),
    ],
    5: [prop('glass-of-water', 66), drawn(tower)],
    6: [
      shredder,
      drawn(
        stack(
          prop('racing-car', 10),
          cel('M-92,20Q-100,-40 -40,-44H44Q98,-40 92,20z', C.red),
          cel(roundRect(-104, 14, 208, 30, 15), '#5A5470'),
          line('M70,-40V-120', INK, 6),
          prop('star', 40, { x: 70, y: -126 }),
          at(bust({ ...LOOKS.chengNuo, mood: 'laugh' }, 30), -8, -36, { scale: 0.5 }),
        ),
      ),
    ],
    7: [rota('#7A8FB5'), drawn(rota('#FF86AE'))],
    8: [punchClock, drawn(prop('ferris-wheel', 190))],
    9: [prop('hot-beverage', 80), drawn(prop('desert-island', 130))],
  }),
});
