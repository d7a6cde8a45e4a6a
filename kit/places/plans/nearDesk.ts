/** One desk from so near that its owner fills the picture: in the office, in school. Who works there is put behind 'desk'. */
import { at, C, cel, type Drawing, fill, line, path, roundRect, shade, stack, WALL, WOOD } from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import * as F from '../furniture/index.ts';
import { lampsBurn } from '../setting.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onTop, type Plan } from './plan.ts';

/** Height of the desk's top: things stand on it there. */
const TOP = 76;

/** A board that runs across the picture, with whatever is below it. */
function desktop(colour: string, down: number, below: Drawing): Drawing {
  // The far edge lies at y 10 from x 70 to 930 and the near edge at y 116 from -10 to 1010. The
  // near corners are outside the picture's 0 to 1000, so the board seems to go on past both sides.
  // `TOP` itself, 76, falls between the two edges, which is why things may stand a little above or
  // below it.
  const top = path`M70,${TOP - 66}H930L1010,${TOP + 40}H-10z`;
  // Order matters here: the body comes first, `below` is laid on it, and the board and its front
  // lip cover the upper end of both. The lip runs from y 112 to 142, so it overlaps the board,
  // which ends at 116, and the body, which begins at 136; without those few units a gap could show
  // between them. The body goes 10 past the frame, which keeps its lower outline out of sight.
  return stack(
    cel(path`M-10,${TOP + 60}H1010V${down + 10}H-10z`, shade(colour, 0.2)),
    below,
    cel(top, colour, {
      shift: [0, -9],
      inside: line(path`M240,${TOP - 66}L190,${TOP + 40}M760,${TOP - 66}L810,${TOP + 40}`, shade(colour, 0.14), 5),
    }),
    cel(path`M-10,${TOP + 36}H1010V${TOP + 66}H-10z`, shade(colour, 0.08)),
  );
}

/** A desk in the company: the screen's back to the wall, a lamp, drawers that know everything. */
const office: Plan = {
  wall: '#D9E0F0',
  pattern: 'plain',
  floor: '#A9B4CE',
  accent: '#7FA3D9',
  // The partition behind the desk ends at `TOP`, but the pale wash inside it has a fixed lower
  // edge at y 72, so a new `TOP` needs that number changed as well. Things on the desk are placed
  // relative to `TOP`, from 30 above to 24 below, which keeps them between the board's edges at 10
  // and 116. Those on the floor have plain numbers near 270 and don't follow. The two lights share
  // the x of the lamp, 840, and of the screen, 206.
  draw: ({ frame, wall: colour, pattern, floor: carpet, accent }) => ({
    back: [
      wall(frame, colour, pattern),
      floor(frame, carpet, 'carpet'),
      cel(path`M40,-250H960V${TOP}H40z`, accent, {
        inside: fill(roundRect(62, -228, 876, 300, 8), '#FFFFFF', { opacity: 0.2 }),
      }),
    ],
    fixed: { window: at(F.window({ width: 420, height: 130 }), 500, -390) },
    furniture: {
      chair: at(F.officeChair({ width: 190, colour: '#5B6FA8' }), 500, 130),
      desk: desktop('#E9C9A0', frame.down, at(F.cabinet({ width: 220, height: 150, rows: 2 }), 830, 276)),
      screen: at(F.television({ width: 250, showing: 'chart-decreasing' }), 206, TOP),
      lamp: at(F.tableLamp({ on: lampsBurn(), colour: C.orange }), 840, TOP - 6),
    },
    things: {
      slip: at(note(['急！', '昨天要'], { width: 76, height: 76, turn: -6 }), 700, -150),
      slipTwo: at(note(['更急'], { width: 66, height: 60, turn: 5, colour: '#FFD9E2' }), 790, -170),
      family: at(F.picture('cat-face', { width: 84, height: 78 }), 330, -170),
      plan: hung('spiral-calendar', 66, 870, -160),
      coffee: onTop('hot-beverage', 58, 380, TOP + 10),
      noodles: onTop('steaming-bowl', 62, 660, TOP + 14),
      phone: onTop('telephone', 66, 750, TOP + 4),
      duck: onTop('duck', 50, 470, TOP + 20),
      cactus: onTop('cactus', 66, 930, TOP - 4),
      stapler: onTop('paperclip', 40, 560, TOP + 20),
      pen: onTop('pen', 46, 610, TOP + 22),
      papers: onTop('books', 62, 60, TOP),
      mouse: onTop('mouse', 44, 430, TOP - 30),
      cookie: onTop('cookie', 42, 330, TOP + 24),
      slipper: hung('thong-sandal', 54, 300, 240),
      bin: onTop('wastebasket', 84, 120, 270),
      ball: onTop('soccer-ball', 52, 420, 268),
      snail: onTop('snail', 42, 560, 266),
      plug: hung('electric-plug', 46, 640, 220),
      shoe: onTop('high-heeled-shoe', 52, 230, 268),
      plane: hung('ph:paper-plane-tilt', 54, 140, -330, { tint: '#FFFFFF', second: '#E6E0F5' }),
      clock: at(F.clock({ size: 66, hour: 17.98 }), 880, -400),
    },
    lights: [at(glow(230), 840, -20), at(glow(190, '#9FE3FF'), 206, -30)],
  }),
};

/** A desk in school: carved wood, a drawer of secrets, the board far behind. */
const school: Plan = {
  view: 'garden',
  wall: WALL.sage,
  pattern: 'panel',
  floor: '#E3A96F',
  accent: C.blue,
  // Any sign replaces both lines on the blackboard, and the board gets a copy of the list. The
  // hollow under the desk top reaches from y 150 to 246 and from x 180 to 820; whatever lies in it
  // stands at `TOP` + 166, which is 242, just above its bottom. The bird and the cactus take their
  // x from the windows, 880 and 120, and must move with them.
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
 * The keys join a place and a part of it with a dot, so the local names `office` and `school` can
 * change freely while the keys can't change without their users.
 */
export const nearDesks = { 'officeFloor.desk': office, 'classroom.desk': school };
