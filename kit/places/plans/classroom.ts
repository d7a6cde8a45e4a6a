/** The classroom: whole, rows of desks toward us, one desk from near, one for the very small, one from long ago. */

import {
  at,
  C,
  cel,
  type Drawing,
  fill,
  INK,
  light,
  line,
  path,
  prop,
  rod,
  roundRect,
  shade,
  stack,
  WALL,
  WOOD,
} from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import { lantern } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';
import { desktop, TOP } from './shared.ts';

/** A classroom: blackboard, teacher's desk, the first row. */
const classroom: Plan = {
  wall: WALL.sage,
  pattern: 'panel',
  floor: '#E3A96F',
  accent: C.blue,
  // Things on furniture are placed by hand at the height of its top, the foot's y less the height.
  // The lectern at y 54 is 128 high, so `apple`, `books` and `monkey` stand at -74; the bookcase
  // at 34 is 150 high, so `globe` and `trophy` stand at -116. The things on the two school desks
  // sit 112 above the desk's foot: 168 gives 56 and 184 gives 72. Moving a piece of furniture does
  // not move what stands on it.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards)],
    fixed: {
      window: at(F.window({ width: 130, height: 176 }), 84, -310),
      windowRight: at(F.window({ width: 130, height: 176 }), 916, -310),
    },
    furniture: {
      blackboard: at(F.blackboard(['好好学习', '1 + 1 = ?'], { width: 420, height: 210 }), 500, -304),
      bookcase: at(F.cabinet({ width: 170, height: 150, columns: 2, rows: 1, colour: accent }), 892, 34),
      lectern: at(F.desk({ width: 270, height: 128 }), 340, 54),
      desk: at(F.schoolDesk(), 132, 168),
      chair: at(F.chair({ colour: accent }), 240, 196),
      deskRight: at(F.schoolDesk(), 830, 184),
    },
    things: {
      star: hung('star', 38, 500, -438, { line: 3.5 }),
      clock: at(F.clock({ size: 70 }), 226, -378),
      globe: onTop('globe-showing-asia-australia', 76, 848, -116),
      trophy: onTop('trophy', 66, 930, -116),
      apple: onTop('red-apple', 46, 280, -74),
      books: onTop('books', 64, 386, -74),
      ruler: hung('triangular-ruler', 66, 774, -372, { turn: -12 }),
      photo: at(F.picture('rabbit-face', { width: 80, height: 84, frame: C.pink }), 770, -262),
      abacus: onTop('abacus', 66, 112, 56),
      pencil: onTop('pencil', 46, 178, 56),
      backpack: onFloor('school-backpack', 92, 52, 220),
      frog: onTop('frog', 50, 812, 72),
      sandwich: onTop('sandwich', 48, 872, 72),
      satchel: onFloor('backpack', 84, 930, 226),
      broom: onFloor('broom', 150, 712, 70, { turn: 8 }),
      bin: onFloor('wastebasket', 78, 630, 60),
      ball: onFloor('basketball', 62, 664, 206),
      plane: hung('ph:paper-plane-tilt', 54, 628, -140, { tint: '#FFFFFF', second: '#E6E0F5' }),
      scissors: onFloor('scissors', 48, 744, 232, { turn: 30 }),
      lizard: hung('lizard', 52, 780, -150, { turn: 30 }),
      comic: onFloor('open-book', 56, 306, 240),
      violin: onFloor('violin', 96, 956, 100, { turn: 10 }),
      ladybird: hung('lady-beetle', 34, 652, -398),
      paint: onFloor('artist-palette', 58, 700, 130),
      monkey: onTop('monkey', 62, 340, -74),
    },
  }),
};

/** What the teacher sees: up to six desks (`count`), 'desk1' to 'desk6', pupils of any age behind them. */
const rows: Plan = {
  view: 'garden',
  wall: WALL.sage,
  pattern: 'panel',
  floor: '#E3A96F',
  accent: '#6FA8DC',
  // `count` is 6 when it is left out. The things do not depend on it: `apple`, `abacus` and
  // `sandwich` are set for a back row of three desks at about x 224, 500 and 776, and `book`,
  // `frog` and `ruler` for a front row of three at about 174, 500 and 826.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, count = 6 }) => {
    // The front row takes the odd desk: 5 gives two at the back and three in front, and 1 gives
    // none at the back.
    const back = Math.floor(count / 2);
    // Returns two key and drawing pairs, the chair 14 higher than its desk so that it stands
    // behind. `i - (of - 1) / 2` centres the row on x 500: three desks of width 158 are 276.5
    // apart, at 223.5, 500 and 776.5. `first` is the number of desks already named, so the front
    // row goes on from there.
    const desk = (i: number, of: number, y: number, first: number, width: number) => [
      [
        `chair${first + i + 1}`,
        at(F.chair({ colour: accent, width: width * 0.46 }), 500 + (i - (of - 1) / 2) * width * 1.75, y - 14),
      ],
      [
        `desk${first + i + 1}`,
        at(F.schoolDesk({ width, height: width * 0.7 }), 500 + (i - (of - 1) / 2) * width * 1.75, y),
      ],
    ];
    // `flat()` takes away the one level of nesting per desk, so that `fromEntries` gets plain
    // pairs. The front row passes `back` as its `first`; with 0 its keys would repeat and
    // overwrite the back row. Its greater width, 186 against 158, makes it look nearer.
    return {
      back: [wall(frame, colour, pattern), floor(frame, boards)],
      fixed: {
        window: at(F.window({ width: 190, height: 160 }), 190, -320),
        windowRight: at(F.window({ width: 190, height: 160 }), 810, -320),
      },
      furniture: {
        ...Object.fromEntries(Array.from({ length: back }, (_, i) => desk(i, back, 66, 0, 158)).flat()),
        ...Object.fromEntries(
          Array.from({ length: count - back }, (_, i) => desk(i, count - back, 226, back, 186)).flat(),
        ),
      },
      things: {
        best: at(F.picture('star', { width: 90, height: 84, frame: '#E0A25E' }), 430, -350),
        worst: at(F.picture('pile-of-poo', { width: 90, height: 84, frame: '#E0A25E', turn: 4 }), 560, -350),
        wish: at(F.poster('窗外没有答案', { width: 190, height: 48, colour: C.teal }), 500, -250),
        apple: onTop('red-apple', 40, 224, -46),
        abacus: onTop('abacus', 48, 500, -46),
        sandwich: onTop('sandwich', 44, 776, -46),
        book: onTop('open-book', 52, 174, 94),
        frog: onTop('frog', 46, 500, 94),
        ruler: onTop('triangular-ruler', 48, 826, 94),
        satchel: onFloor('school-backpack', 70, 346, 90),
        satchelRight: onFloor('backpack', 70, 656, 92),
        ball: onFloor('soccer-ball', 46, 336, 252),
        shoe: onFloor('running-shoe', 44, 664, 254),
        paper: onFloor('page-with-curl', 40, 60, 196, { turn: 30 }),
        plane: hung('ph:paper-plane-tilt', 52, 660, -170, { tint: '#FFFFFF', second: '#E6E0F5' }),
        bird: onTop('bird', 48, 810, -224),
        cactus: onTop('cactus', 48, 150, -224),
        bin: onFloor('wastebasket', 72, 952, 130),
        mouse: onFloor('mouse', 42, 950, 246),
        globe: onFloor('globe-showing-asia-australia', 54, 48, 90),
        pencil: onFloor('pencil', 42, 420, 110, { turn: 30 }),
      },
      lights: [at(glow(280, '#FFF0C8'), 500, -430)],
    };
  },
};

/** Bricks of wood in a heap that will fall. */
function bricks(): Drawing {
  const tints = [C.red, C.blue, C.yellow, C.green, C.orange, C.purple];
  // Each entry is the middle x, the foot's y and the width. Rows are 38 apart and a brick is 36
  // high, which leaves 2 between them. The lower rows come first, so the upper bricks are painted
  // over them.
  const places = [
    [-60, 0, 52],
    [0, 0, 52],
    [58, 0, 48],
    [-32, -38, 52],
    [28, -38, 48],
    [0, -76, 50],
  ];
  // Colours go to bricks by index, and a seventh brick would be red. The defaults for `x`, `y` and
  // `w` apply to undefined entries, so a 0 in the list stays 0.
  return stack(
    places.map(([x = 0, y = 0, w = 50], i) =>
      cel(roundRect(x - w / 2, y - 36, w, 36, 6), tints[i] ?? C.red, { line: 4 }),
    ),
  );
}

/** Low tables, cots for the nap, bricks, a rug of letters. */
const kindergarten: Plan = {
  view: 'garden',
  wall: '#FFF0C9',
  pattern: 'dots',
  floor: '#E9C38F',
  accent: '#FF9F6B',
  // `accent` colours just the curtain here; the furniture has fixed tints, so another accent
  // leaves it as it is.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent }) => {
    // Each `T` mirrors the control point before it, so one bend makes a wave of eight parts, 125
    // wide, that swings about 16 above and below y -230. The shape then runs down to y 0, and the
    // floor is painted after it.
    const clouds = path`M0,-230Q60,-262 125,-230T250,-230T375,-230T500,-230T625,-230T750,-230T875,-230T1000,-230V0H0z`;
    // The stools are set 140 to each side of the table's own origin, so the group moves as one.
    // With the foot at y 190 and a height of 74 the table top is at 116, and the things on it are
    // placed at 118.
    const small = (x: number, y: number, tint: string) =>
      at(
        stack(
          F.table({ width: 210, height: 74, colour: tint }),
          at(F.stool({ width: 60, colour: C.blue }), -140, 6, { scale: 0.62 }),
          at(F.stool({ width: 60, colour: C.green }), 140, 6, { scale: 0.62 }),
        ),
        x,
        y,
      );
    // The four `goods` fit four columns and one row; a change to the grid needs a list of the same
    // length. The goods are 52 in size to leave room in a cell of 84 by 76. The rug and the bricks
    // share x 500, with the bricks' foot at y 170 near the rug's 176.
    return {
      back: [wall(frame, colour, pattern), fill(clouds, light('#9ADBD0', 0.15)), floor(frame, boards)],
      fixed: { window: at(F.window({ width: 230, height: 160, curtain: accent }), 500, -320) },
      furniture: {
        cotLeft: at(F.bed({ width: 210, colour: '#8FC8F0' }), 124, 40),
        cotRight: at(F.bed({ width: 210, colour: '#FFB0C4' }), 876, 40, { flip: true }),
        shelf: at(
          F.pigeonholes({
            columns: 4,
            rows: 1,
            cell: [84, 76],
            colour: '#F0B25C',
            goods: ['teddy-bear', 'drum', 'duck', 'yo-yo'].map((name) => on(name, 52)),
          }),
          500,
          20,
        ),
        rug: at(F.rug({ width: 460, height: 120, colour: '#8FCFA0' }), 500, 176),
        tableLeft: small(190, 190, '#FFD27A'),
        tableRight: small(810, 190, '#FFD27A'),
      },
      things: {
        bricks: at(bricks(), 500, 170),
        sun: at(F.picture('sun-with-face', { width: 80, height: 78, frame: C.pink, turn: -5 }), 270, -370),
        house: at(F.picture('house', { width: 80, height: 78, frame: C.green, turn: 4 }), 740, -370),
        monster: at(F.picture('alien-monster', { width: 80, height: 78, frame: C.purple }), 850, -330),
        bunting: at(F.bunting(900, 40), 500, -478),
        cat: onTop('cat', 72, 420, -70),
        pencil: onTop('crayon', 42, 160, 118),
        paint: onTop('artist-palette', 52, 226, 118),
        puzzle: onTop('puzzle-piece', 44, 780, 118),
        cake: onTop('cupcake', 42, 850, 118),
        train: onFloor('locomotive', 66, 380, 236),
        trex: onFloor('t-rex', 76, 620, 238),
        ball: onFloor('basketball', 50, 340, 120),
        slippers: onFloor('thong-sandal', 42, 700, 110),
        rocking: onFloor('carousel-horse', 84, 940, 130),
        potty: onFloor('toilet', 58, 50, 130),
        kite: hung('kite', 60, 150, -330),
        snail: onFloor('snail', 42, 480, 246),
        banana: onFloor('banana', 42, 60, 246),
        mouse: onFloor('mouse', 42, 936, 246),
      },
      lights: [at(glow(300, '#FFF0C8'), 500, -380)],
    };
  },
};

/** Low desks with ink, scrolls, a strict wall: a school of two hundred years ago. `signs[0]` hangs over it. */
const old: Plan = {
  view: 'garden',
  wall: '#EBD9B8',
  floor: '#A9704E',
  accent: '#A8483C',
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, signs }) => {
    // The window is drawn without its own grid because the wooden bars are laid over it.
    const lattice = (x: number) => {
      // Four upright and four level bars at -60, -20, 20 and 60, joined into one path so that a
      // single `rod` draws them. They run from -80 to 80, half the window's 160 to each side, so
      // both sizes must change together.
      const bars = [0, 1, 2, 3].map((i) => path`M${-60 + i * 40},-80V80M-80,${-60 + i * 40}H80`).join('');
      return at(
        stack(at(F.window({ width: 160, height: 160, grid: false }), 0, 0), rod(bars, WOOD.dark, 5, { line: 3 })),
        x,
        -300,
      );
    };
    // The legs come first and the slab covers their upper ends; the box and the pale strip then
    // lie on the slab, whose top is 58 above the foot. The things on these desks are placed 60
    // above it: `books` at y 50 for the desk at 110, `bun` at 60 for 120, `brush` at 160 for 220.
    const low = (x: number, y: number) =>
      at(
        stack(
          cel('M-92,-8L-84,-40H-64L-62,0zM92,-8L84,-40H64L62,0z', shade(WOOD.dark, 0.2), { line: 4 }),
          cel(roundRect(-104, -58, 208, 22, 7), WOOD.dark),
          cel(roundRect(46, -70, 34, 14, 4), '#4A3A58', { line: 3.5 }),
          line('M-50,-62h62', '#FFF9EE', 10),
        ),
        x,
        y,
      );
    // The line along y 0 comes after the floor, which would otherwise cover its lower half. The
    // two front desks stand at x 340 and 660, between the three behind them. The glow at 320, -420
    // hangs 50 below the lantern's y, so the two must move together.
    return {
      back: [wall(frame, colour, pattern), floor(frame, boards, 'wood', false), line(path`M0,0H${WIDTH}`, INK, 5)],
      fixed: { window: lattice(170), windowRight: lattice(830) },
      furniture: {
        board: at(F.shopSign(signs[0] ?? '少说多看', { colour: '#5E4A72' }), 500, -446),
        scroll: at(F.wallScroll(prop('owl', 100), ['先生睡了', '不要出声'], 190), 500, -380),
        master: at(F.squareTable({ width: 220, height: 112 }), 500, 24),
        lantern: at(lantern({ size: 58, colour: accent }), 320, -470),
        desk1: low(210, 110),
        desk2: low(500, 120),
        desk3: low(790, 110),
        desk4: low(340, 220),
        desk5: low(660, 220),
      },
      things: {
        ruler: onTop('straight-ruler', 54, 430, -90),
        tea: onTop('fluent:teapot', 46, 560, -90),
        cat: onTop('cat', 70, 500, -90),
        books: onTop('books', 46, 210, 50),
        cricket: onTop('cricket', 40, 790, 50),
        bun: onTop('moon-cake', 40, 500, 60),
        brush: onTop('paintbrush', 44, 340, 160),
        frog: onTop('frog', 42, 660, 160),
        abacus: onFloor('abacus', 56, 60, 80),
        chess: onFloor('chess-pawn', 40, 940, 90),
        kite: hung('kite', 62, 940, -220),
        sword: onFloor('dagger', 62, 940, 190, { turn: 160 }),
        fan: onFloor('folding-hand-fan', 50, 90, 190),
        ink: onFloor('lotion-bottle', 40, 500, 216),
        shoe: onFloor('ballet-shoes', 44, 160, 236),
        scroll2: onFloor('scroll', 48, 850, 240),
        swallow: onTop('bird', 46, 170, -206),
        phone: onFloor('mobile-phone', 38, 580, 246, { turn: 50 }),
        sleeping: at(note(['作业', '被羊吃'], { width: 62, height: 62, turn: 8 }), 690, -250),
        goat: onFloor('goat', 74, 60, 250),
      },
      lights: [at(glow(190, '#FFB95C'), 320, -420)],
    };
  },
};

/** A desk in school: carved wood, a drawer of secrets, the board far behind. */
const school: Plan = {
  view: 'garden',
  wall: WALL.sage,
  pattern: 'panel',
  floor: '#E3A96F',
  accent: C.blue,
  // The board takes the whole of `signs`, copied into a new array, and falls back to its own two
  // lines when the list is empty. The drawer's inside runs from `TOP + 74` to `TOP + 170`, and
  // what lies in it stands at `TOP + 166`, just above the bottom. Things on the desk are also
  // counted from `TOP` and follow if it changes, while `satchel` and `ball` have fixed heights.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, signs }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards)],
    fixed: {
      board: at(F.blackboard(signs.length ? [...signs] : ['安静', '说你呢'], { width: 400, height: 190 }), 500, -350),
      window: at(F.window({ width: 130, height: 170 }), 120, -330),
      windowRight: at(F.window({ width: 130, height: 170 }), 880, -330),
    },
    furniture: {
      chair: at(F.chair({ width: 170, colour: accent }), 500, 130),
      desk: desktop(
        WOOD.floor,
        frame.down,
        stack(
          cel(roundRect(180, TOP + 74, 640, 96, 10), '#6A4560', { line: 4, shift: [0, 12] }),
          at(on('open-book', 70), 300, TOP + 166),
          at(on('sandwich', 58), 640, TOP + 166),
        ),
      ),
    },
    things: {
      book: onTop('open-book', 92, 300, TOP + 18, { turn: -4 }),
      ruler: onTop('triangular-ruler', 60, 720, TOP + 14),
      apple: onTop('red-apple', 48, 640, TOP + 12),
      pencil: onTop('pencil', 56, 430, TOP + 24, { turn: 40 }),
      rubber: onTop('soap', 40, 560, TOP + 24),
      frog: onTop('frog', 54, 820, TOP + 4),
      heart: hung('red-heart', 38, 190, TOP - 8),
      star: hung('star', 36, 500, TOP + 2),
      abacus: onTop('abacus', 62, 110, TOP + 6),
      dice: onTop('game-die', 40, 900, TOP + 14),
      plane: hung('ph:paper-plane-tilt', 58, 700, -170, { tint: '#FFFFFF', second: '#E6E0F5' }),
      fly: hung('fly', 40, 300, -180),
      comic: onTop('newspaper', 52, 420, TOP + 166),
      slingshot: onTop('yo-yo', 44, 520, TOP + 166),
      toffee: onTop('candy', 42, 740, TOP + 166),
      mouse: onTop('mouse', 44, 220, TOP + 166),
      satchel: onTop('school-backpack', 92, 90, 270),
      ball: onTop('basketball', 58, 900, 268),
      bird: onTop('bird', 46, 880, -232),
      cactus: onTop('cactus', 48, 120, -232),
      chalk: hung('crayon', 40, 620, -210),
    },
    lights: [at(glow(260, '#FFF0C8'), 500, -200)],
  }),
};

/**
 * The keys, not the names of the constants, are what importers see: `school` goes out as
 * 'classroom.desk'. A constant can be renamed freely as long as its key stays, except for
 * `classroom`, where the shorthand ties the two.
 */
export default {
  classroom,
  'classroom.rows': rows,
  'classroom.kindergarten': kindergarten,
  'classroom.old': old,
  'classroom.desk': school,
};
