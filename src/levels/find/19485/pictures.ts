/** The company on a Monday morning after a break-in: nothing is missing, everything is done, and the whiteboard has feet. */
import {
  anchors,
  arm,
  at,
  burglarMask,
  C,
  cel,
  ellipse,
  fill,
  INK,
  LOOKS,
  light,
  line,
  live,
  note,
  officeChair,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  polygon,
  poster,
  prop,
  rod,
  roundRect,
  shade,
  stack,
  steaming,
  stool,
  words,
} from '../../../../kit/index.ts';

/**
 * Taken as it is for the wall and darkened by 0.1 for the strip from y 390 to 500, so a new colour
 * changes both.
 */
const WALL = '#FFE3A8';
/**
 * The small table, the desk and the shelf under the ivy share this brown; shade and light make
 * their darker and lighter parts from it.
 */
const WOOD = '#D9965A';

/**
 * Painted from back to front, so the order of the calls is the depth. The patch of window light
 * comes last and at 0.3 opacity, which lets the floor lines drawn before it show through.
 */
const room = ownScene(
  fill(path`M0,0H1000V500H0z`, WALL),
  fill(path`M0,390H1000V500H0z`, shade(WALL, 0.1)),
  line('M0,390H1000', '#FFFFFF', 9),
  // The sun comes up behind the board.
  cel(roundRect(690, 96, 300, 250, 10), '#FFFFFF'),
  fill(roundRect(706, 112, 268, 218, 5), '#FFB98A'),
  fill(ellipse(800, 300, 70), '#FFF3C4'),
  fill(path`M706,290h60v-40h50v26h46v-60h54v50h58v64h-268z`, '#E58E86'),
  line('M706,112h268v218h-268zM840,112v218', INK, 5),
  line('M840,112v218', '#FFFFFF', 12),
  fill(path`M0,500H1000V780H0z`, '#58B3A8'),
  line('M0,500H1000', '#FFF6E6', 14),
  line('M0,580H1000M0,680H1000M420,508L330,780M580,508L670,780M250,508L70,780M750,508L930,780', '#4A9E95', 5),
  fill(polygon([700, 510], [960, 510], [640, 780], [260, 780]), '#FFF3C4', { opacity: 0.3 }),
);

/** His working clothes. */
const THIEF = { ...LOOKS.thief, shadow: false, bears: { face: burglarMask() } } as const;
/**
 * Shared by atWork and the worker, who overrides nothing but the mood. Both hands reach the same
 * height, 190, at equal distances to the left and right.
 */
const typing: PersonOptions = {
  ...THIEF,
  pose: 'sit',
  shoes: 'socks',
  armsDo: [{ to: [-44, 190] }, { to: [44, 190] }],
};
/** It came empty, and stayed so. */
const swag = stack(
  at(rod('M0,34V-78Q0,-100 22,-98', '#8FA0B8', 10), 20, -60, { turn: 14 }),
  cel(
    'M-52,-4C-66,-50 -40,-74 -30,-84L-40,-100L-14,-94L4,-104L18,-94L36,-100L26,-84C40,-70 62,-46 50,-4Q0,10 -52,-4z',
    '#B99A6B',
    {
      inside: line('M-30,-84H26', '#8A6B45', 8),
    },
  ),
  at(words('空', 40, { colour: '#6B4F33' }), 0, -36),
);
/** A small table with a computer, seen from behind: the light falls on whoever types. Origin on the floor. */
const table = stack(
  rod('M-130,0V-150M130,0V-150', shade(WOOD, 0.2), 11),
  cel(roundRect(-160, -170, 320, 24, 7), WOOD),
  cel(polygon([-62, -216], [62, -216], [70, -170], [-70, -170]), '#DDE4F2', {
    inside: fill(ellipse(0, -194, 9), '#FFFFFF'),
  }),
);
/**
 * The lap is asked of the same options that the figure is drawn with, so a change of pose in
 * typing moves the seat point along with him.
 */
const [lapX, lapY] = anchors(typing).lap;
/**
 * The figure is drawn at 0.84, so the lap offset is multiplied by 0.84 too; change one and he
 * slides off the chair. A lapX of 10 shifts him by -8.4, which brings the lap back to the middle.
 * The table is stacked after him and hides what is behind it, and the sack stands in front of
 * both.
 */
const atWork = stack(
  at(officeChair({ colour: '#7A5FC8' }), 0, 0, { scale: 1.3 }),
  at(person(typing), -lapX * 0.84, -130 + lapY * 0.84, { scale: 0.84 }),
  table,
  at(swag, -104, 6, { scale: 0.84 }),
);

/**
 * The stroke comes after the words so that it crosses them. Its length is given by hand and not
 * measured: with y -322 and width 140 it runs from -70,-319 to 70,-327, rising a little to the
 * right. Longer wording needs a larger width.
 */
const done = (text: string, y: number, width: number) =>
  stack(
    at(words(text, 36, { colour: '#4A5580' }), 0, y),
    line(`M${-width / 2},${y + 3}L${width / 2},${y - 5}`, C.red, 8),
  );
/** It stands on wheels, and hides somebody down to the shins. */
const board = stack(
  line('M-150,-60V-4M150,-60V-4M-180,-8H-120M120,-8H180', INK, 20),
  line('M-150,-60V-8M150,-60V-8M-180,-8H-120M120,-8H180', '#AEB9D6', 11),
  [-178, -122, 122, 178].map((x) => cel(ellipse(x, 2, 11), '#4A5580', { line: 4 })),
  cel(roundRect(-182, -434, 364, 320, 12), '#AEB9D6'),
  cel(roundRect(-168, -420, 336, 292, 6), '#FFFFFF', { line: 4 }),
  at(words('待办', 50, { colour: C.red }), 0, -380),
  done('写周报', -322, 140),
  done('修打印机', -274, 180),
  done('把账算平', -226, 180),
  done('涨工资', -178, 140),
);
/**
 * The content may be nothing at all: undefined leaves the paper square blank for frame, and
 * happyMask fills it for honoured. The cast to never silences the type check, so a wrong content
 * is not caught when compiling.
 */
const frame = (content: unknown) =>
  stack(
    line('M-30,-104L0,-130L30,-104', INK, 5),
    cel(roundRect(-84, -106, 168, 212, 8), C.red),
    cel(roundRect(-66, -88, 132, 132, 4), '#FFF6E6', { line: 4, inside: content as never }),
    at(words('本月优秀员工', 25, { colour: '#FFE9A8' }), 0, 76),
  );
/**
 * The square he is put into spans y -88 to 44, so he is moved down by 250 to bring his upper part
 * there. Shift and scale belong together: another scale needs another shift.
 */
const happyMask = at(person({ ...THIEF, mood: 'happy' }), 0, 250, { scale: 0.9 });

/**
 * The pens are 19 apart and each is 11 taller than the one before: i of 0 gives one 44 high at x
 * -56, i of 5 one 99 high at x 39. Starting at minus their height, they share a foot line at y 0.
 * The red after ?? is for the type, since six pens meet six colours.
 */
const pens = stack(
  [0, 1, 2, 3, 4, 5].map((i) =>
    stack(
      cel(
        roundRect(i * 19 - 56, -(44 + i * 11), 14, 44 + i * 11, 4),
        [C.red, C.orange, C.yellow, C.green, C.blue, C.purple][i] ?? C.red,
        { line: 4 },
      ),
      fill(roundRect(i * 19 - 56, -14, 14, 8, 0), '#FFFFFF'),
    ),
  ),
);
/** Not a drop is left in it, nor on it. */
const clean = stack(
  cel('M34,-44Q66,-44 62,-20Q58,0 30,-6', '#FFFFFF'),
  cel('M-36,-56H38L32,0Q2,10 -30,0z', '#FFFFFF', { shade: '#C9D6EE' }),
  fill(ellipse(1, -56, 30, 5), '#C9D6EE'),
  prop('sparkles', 44, { x: -34, y: -58, line: 3 }),
);
/**
 * Counting down paints the sheet with no offset last, on top. The two beneath it stick out by 5,7
 * and 10,14, and the title is written over the pile.
 */
const report = stack(
  [2, 1, 0].map((i) => at(note([], { width: 104, height: 84 }), i * 5, i * 7 - 44)),
  at(words('周报', 34, { colour: C.red }), -4, -52),
);
/**
 * The back with its tab goes first and rises to y -94; the front starts at -66, so a strip of the
 * back stays visible above it.
 */
const folder = stack(
  cel('M-70,0V-86Q-70,-94 -62,-94H-20L-6,-80H62Q70,-80 70,-72V0z', '#5FA8E0'),
  cel(roundRect(-76, -66, 152, 68, 8), '#7FC0F0'),
  at(words('没写', 30, { colour: '#2F5F96' }), 0, -32),
);
/**
 * The title is moved right by 10, away from the dark band at x -44.
 */
const ledger = stack(
  cel(roundRect(-62, -92, 124, 92, 7), '#B5484F', { inside: line('M-44,-96V4', '#8A2F3C', 8) }),
  at(words('烂账', 34, { colour: '#FFE9A8' }), 10, -46),
);
/**
 * The fold at x 0 hangs lower than the outer edges, which makes one polygon read as an open book.
 * The entries fill the left page and leave the right one to the big character.
 */
const balanced = stack(
  cel(polygon([-80, -8], [0, 0], [80, -8], [80, -88], [0, -78], [-80, -88]), '#FFFDF4', {
    inside: line('M0,-80V0', '#C9C1D6', 5),
  }),
  line('M-66,-66l50,5M-66,-48l50,5M-66,-30l50,5', '#8A7A9C', 5),
  at(words('平', 48, { colour: C.red }), 40, -44),
);
/**
 * It has no key of its own in the pictures below: chengNuo holds it. If his arm or his place
 * changes, the area that the scene sets for oneLine has to follow.
 */
const oneLine = stack(
  cel(roundRect(-64, -46, 128, 88, 4), '#FFFDF4', { line: 4 }),
  at(words('周报', 30), 0, -22),
  line('M-44,8H6', '#4A5580', 7),
);
/**
 * The streaks are stacked after the cup so that they run over it. Its washed counterpart is clean,
 * which comes back in the hand once this one has been dropped on the board.
 */
const dirty = stack(prop('hot-beverage', 78, { y: -34 }), line('M-20,-30v18M-4,-28v26M12,-30v14', '#8A5A3C', 6));
/**
 * Each leaf row is x, y and turn, and odd rows get the lighter green, so the colours alternate in
 * list order. The leaves come after stems and pot and cover parts of both; the blossoms come last.
 * The zeros in the destructuring are for the type, as the rows are complete.
 */
const ivy = stack(
  cel(roundRect(-76, 0, 152, 18, 5), WOOD),
  rod('M-30,-60Q-90,-70 -84,30M30,-60Q92,-66 80,60M-10,-64Q-40,-130 -10,-146M12,-64Q50,-110 38,-140', '#3F8F45', 7, {
    line: 3,
  }),
  cel(polygon([-46, -62], [46, -62], [34, 0], [-34, 0]), '#E8805F'),
  [
    [-84, 34, 8],
    [-82, -22, 14],
    [80, 56, -8],
    [84, -6, -14],
    [-56, -76, 40],
    [60, -78, -40],
    [-36, -112, 60],
    [56, -116, -60],
    [-14, -70, 10],
    [26, -72, -12],
  ].map(([x = 0, y = 0, turn = 0], i) =>
    at(
      cel(
        'M0,-12C-10,-28 -36,-18 -30,6C-26,22 -8,28 0,40C8,28 26,22 30,6C36,-18 10,-28 0,-12z',
        i % 2 ? '#63C566' : '#4AA851',
        {
          line: 4,
          inside: line('M0,-10V26', '#C8EE9A', 5),
        },
      ),
      x,
      y,
      { turn },
    ),
  ),
  [
    [-10, -146, 50],
    [42, -138, 42],
  ].map(([x = 0, y = 0, size = 0]) => prop('blossom', size, { x, y, line: 3 })),
);
const printer = stack(
  prop('printer', 150, { y: -66 }),
  at(note(['修好了'], { width: 84, height: 56, turn: -4 }), 4, -116),
);
const breakfast = stack(
  at(stool(), 0, 0, { scale: 0.9 }),
  cel(roundRect(-70, -86, 144, 14, 6), '#E0AA6C'),
  steaming(stack(prop('steaming-bowl', 76, { x: -24, y: -112 }), prop('glass-of-milk', 62, { x: 38, y: -108 }))),
);
const armchair = at(officeChair({ width: 170, colour: '#7A4A5C' }), 0, 0);
const cushion = stack(
  cel('M-62,-34Q0,-46 62,-34Q74,0 62,34Q0,46 -62,34Q-74,0 -62,-34z', '#5FA8E0'),
  line('M-46,20l12,-12 12,12 12,-12 12,12 12,-12 12,12 12,-12', '#FFFFFF', 6),
  prop('blossom', 46, { y: -10, line: 3 }),
);
const jacket = stack(
  cel('M-60,-70Q0,-92 60,-70L84,54Q40,74 0,62Q-40,74 -84,54z', '#3F4A7D', {
    inside: line('M0,-78V66M-34,-70L0,0L34,-70', light('#3F4A7D', 0.25), 7),
  }),
);
/**
 * Here y 0 is the edge between top and front, not the floor. The front is painted second and
 * overhangs the slanted top by 6 on the left and 14 on the right.
 */
const desk = stack(
  cel(polygon([30, -60], [640, -60], [660, 0], [0, 0]), light(WOOD, 0.12)),
  cel(roundRect(-6, 0, 680, 220, 6), WOOD, { inside: line('M0,24H680', shade(WOOD, 0.15), 7) }),
);

/**
 * The keys are what the scene asks for: numbers for the finds, names for the rest. Some drawings
 * serve more than once, so a change shows in several places: atWork is also find 10 and part of
 * the banner, and clean is both find 7 and the cup in the hand. There the arm is turned by 90 and
 * the cup by -90, which cancel out and keep the cup upright.
 */
export default pictures('f19485', {
  bg: room,
  atWork,
  frame: frame(undefined),
  honoured: frame(happyMask),
  board,
  boss: live('boss', { mood: 'love', look: 1, armsDo: ['cheeks', 'cheeks'] }),
  chengNuo: live('chengNuo', {
    outfit: 'shirt',
    mood: 'scared',
    look: -1,
    armsDo: [{ to: [-66, 196] }, { to: [66, 196] }],
    holds: [at(oneLine, 62, 0)],
  }),
  // The emperor gets air.
  fanner: live('chengNuo', {
    outfit: 'shirt',
    mood: 'cry',
    look: -1,
    leans: -6,
    armsDo: [{ to: [-104, 236] }, 'hips'],
    holds: [prop('folding-hand-fan', 132, { x: -6, y: -46, turn: -14 })],
  }),
  worker: live('thief', { ...typing, mood: 'doubt' }),
  table,
  swag,
  // He asks him to stay, as one asks.
  offers: live('boss', {
    pose: 'propose',
    side: 'right',
    mood: 'love',
    holds: [undefined, prop('key', 96, { turn: -45, y: -44 })],
  }),
  chair: at(officeChair({ colour: '#7A5FC8' }), 0, 0, { scale: 1.3 }),
  armchair,
  desk,
  dirty,
  hand: at(arm('fist', { sleeve: '#43304A', length: 130, size: 0.8, holds: at(clean, 0, 20, { turn: -90 }) }), 0, 0, {
    turn: 90,
  }),
  jacket,
  folder,
  ledger,
  banner: poster('#3B3A80', 'night', [atWork, 172, 318, { scale: 0.86 }]),
  1: report,
  2: at(ivy, 0, 0, { scale: 0.86 }),
  3: pens,
  4: printer,
  5: cushion,
  6: stack(plaque('待办', 50, { width: 160, height: 120 }), line('M-62,6L62,-8', C.red, 10)),
  7: at(clean, 0, 0, { scale: 0.84 }),
  8: breakfast,
  9: balanced,
  10: atWork,
});
