/** The notice board at the mouth of the lane, late in autumn, in the wind. */
import {
  at,
  C,
  cel,
  clipTo,
  creature,
  ellipse,
  fill,
  framed,
  groundShadow,
  INK,
  line,
  live,
  path,
  pictures,
  pinBoard,
  place,
  poster,
  prop,
  rod,
  roundRect,
  scene,
  silhouette,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';

/**
 * Takes the position and turn of one fallen leaf; the size stays 40 wherever it is used.
 */
const leaf = (x: number, y: number, turn: number) => prop('fallen-leaf', 40, { x, y, turn });

/** What has come home is exactly as it was drawn: legs, ears and tail grow out of the drawing, which lies over them. */
const PAPER = '#FFFDF6';
/**
 * Shared by tail and legs so that their outlines stay equally thick; the ears use a heavier 14.
 */
const limb = { line: 12 };
/**
 * The middle is left open for the player's drawing. The scene lays a portrait 440 by 360 over the
 * same spot, reaching 180 up and down from the centre, so the ear tips at -268 and the feet at 270
 * still show. Each side has two legs: for side 1 and x 132 the leg runs from 40,0 through 132,170
 * to about 143,270. The foot stroke `h-14` is not multiplied by `side`, so all four feet point the
 * same way.
 */
const paperCat = stack(
  at(groundShadow(430), 0, 286),
  rod('M-60,60Q-270,40 -262,-150Q-258,-244 -306,-262', PAPER, 34, limb),
  [-1, 1].map((side) =>
    stack(
      cel(path`M${side * 20},20L${side * 176},-268L${side * 214},20z`, PAPER, { line: 14 }),
      line(path`M${side * 128},-150L${side * 168},-222L${side * 180},-150`, '#F2A9B6', 12),
      [60, 132].map((x) => rod(path`M${side * 40},0L${side * x},170L${side * x * 1.08},270h-14`, PAPER, 40, limb)),
    ),
  ),
);
/** Whatever has been drawn looks at us, with whiskers. */
const eyes = stack(
  [-1, 1].map((side) =>
    stack(
      cel(ellipse(side * 46, 0, 42), '#FFFFFF'),
      fill(ellipse(side * 46 - 10, 6, 18), INK),
      fill(ellipse(side * 46 - 4, -2, 6), '#FFFFFF'),
      line(path`M${side * 76},66l${side * 72},-14M${side * 76},86l${side * 72},10`, INK, 8),
    ),
  ),
  line('M-38,86Q-20,108 0,82Q20,108 38,86', INK, 9),
  fill(ellipse(0, 66, 15, 11), '#F2788F'),
);
/** What is left to her who has lost her cat, and the hole in the air where he was. */
const gone = stack(
  silhouette(at(stillCat('sit'), 0, 0, { scale: 0.86 }), '#CDEBFA'),
  at(words('?', 60, { colour: '#E0445A' }), 0, -46),
);
/**
 * Drawn from the hand at 0,0: the strap hangs down to -10,112, where the ring and its yellow tag
 * sit. `gone` is painted first so that the collar lies over the cat's outline, and its base at 212
 * puts the ring about at the neck.
 */
const collar = stack(
  at(gone, -34, 212),
  rod('M0,0Q14,60 -10,112', '#E0445A', 6, { line: 3.5 }),
  rod(ellipse(-34, 116, 32, 11), '#E0445A', 9, { line: 4 }),
  cel(ellipse(-34, 132, 10), C.yellow, { line: 4 }),
);
/** Held up against what it has just settled. */
const stamp = stack(
  rod('M0,10V-44', '#C98A54', 13),
  cel(roundRect(-38, -70, 76, 28, 6), '#8A5A3C'),
  cel(roundRect(-38, -80, 76, 14, 4), '#E0445A', { line: 4 }),
);
/**
 * Serves whole as `bg` and cropped as `before`, so a change here shows in both. The pin board
 * spans x -353 to 353 and y -433 to -99. The scene's twelve cells reach x -343 to 343 and, with y
 * counted upwards there, 120 to 432, so they just fit; resize the board only together with the
 * cells.
 */
const lane = stack(
  scene(place('lane.wall', { size: 'full', time: 'evening', things: 'none' })),
  at(pinBoard({ width: 706, height: 334 }), 0, -266),
  leaf(-250, 20, 30),
  leaf(330, -50, -40),
  leaf(-180, 330, 80),
  leaf(350, 380, 10),
);

/**
 * The keys are the picture names the scene asks for. In `before` the clip path and the frame must
 * describe one box: -222 to 366 is 588 wide, -36 to 454 is 490 high, some 12 more than the sheet
 * on every side. Entries of `armsDo` and `holds` belong together by index, hence the `undefined`
 * before the stamp and the magnifying glass. What people wear is a clue: `SEES` in the level
 * decides which questions get the true name, so change glasses or sunglasses only along with it.
 */
export default pictures('f22119', {
  bg: lane,
  // Before there is anything to draw on, the lane is seen there.
  before: framed(clipTo(lane, 'M-222,-36H366V454H-222z'), -222, -36, 588, 490),
  note: stack(cel(roundRect(-77, -46, 154, 92, 4), '#FFF9EA', { line: 3 }), fill(ellipse(0, -38, 8), '#E0445A')),
  sheet: stack(
    cel(roundRect(-282, -230, 564, 464, 12), '#FFFDF6', {
      inside: stack(line('M-282,-196H282', '#E8DCC2', 4), at(words('寻物启事', 26, { colour: '#C9B48A' }), 0, -212)),
    }),
    [-1, 1].map((side) => fill(ellipse(side * 262, -212, 9), '#3DB4F2')),
  ),
  // What is to be done hangs over the sheets that are still empty.
  rules: stack(
    cel(roundRect(-290, -158, 580, 316, 12), '#FFFDF6'),
    at(words('寻物启事', 40, { colour: '#E0445A' }), 0, -120),
    [-1, 1].map((side) => fill(ellipse(side * 264, -134, 10), '#3DB4F2')),
  ),
  complaint: stack(
    scene(place('lane.wall', { size: 'full', time: 'evening', things: 'none' })),
    at(
      stack(
        cel(roundRect(-150, -110, 300, 220, 8), '#FFFDF6'),
        at(words('寻猫启事', 46, { colour: '#3D2436' }), 0, -66),
        at(stillCat('sit', { mood: 'smug' }), -84, 94, { scale: 0.56 }),
        line('M6,-22H120M6,6H120', '#D8CDB8', 8),
        at(
          stack(
            line(roundRect(-92, -36, 184, 72, 10), '#E0445A', 8),
            at(words('已找到', 50, { colour: '#E0445A' }), 0, 0),
          ),
          46,
          52,
          { turn: -14 },
        ),
        fill(ellipse(0, -98, 9), '#3DB4F2'),
      ),
      196,
      -246,
      { turn: 4 },
    ),
    leaf(-250, -220, 30),
    leaf(40, -380, -40),
    leaf(300, 320, 80),
  ),
  paperCat,
  eyes,
  hugging: live('xuKe', {
    mood: 'love',
    side: 'right',
    armsDo: [{ to: [104, 246] }, { to: [104, 196] }],
  }),
  proud: live('duanAn', {
    mood: 'smug',
    look: -1,
    armsDo: ['hips', { to: [92, 296], goes: 'over' }],
    holds: [undefined, stamp],
  }),
  boss: creature('经理', at(stillCat('sit', { mood: 'shock', look: -1 }), 0, 0, { scale: 1.55 })),
  asksXu: live('xuKe', {
    mood: 'cry',
    look: -1,
    armsDo: [{ to: [-70, 214] }, { to: 'eyes' }],
    holds: [collar],
  }),
  clock: prop('alarm-clock', 84),
  duanAn: live('duanAn', {
    mood: 'doubt',
    look: 1,
    armsDo: [undefined, 'hold'],
    holds: [undefined, prop('magnifying-glass-tilted-left', 70)],
  }),
  yanLi: live('yanLi', { mood: 'doubt', pose: 'hips', look: -1 }),
  grandpa: live('grandpa', { mood: 'happy', pose: 'think', look: -1, wears: ['glasses'] }),
  grandma: live('grandma', { mood: 'happy', look: -1 }),
  xuKe: live('xuKe', { mood: 'scared', armsDo: ['eyes', 'eyes'], look: -1 }),
  jiaHao: live('jiaHao', { mood: 'smug', pose: 'hips', look: -1, wears: ['sunglasses'] }),
  banner: poster(
    '#F6B98A',
    'plain',
    [stack(paperCat, cel(ellipse(0, 0, 220, 180), PAPER, { line: 16 })), 128, 104, { scale: 0.52 }],
    [at(eyes, 0, 0, { scale: 0.66 }), 128, 70],
    [at(stillCat('sit', { mood: 'shock', look: -1 }), 0, 0, { scale: 0.9 }), 262, 204],
  ),
});
