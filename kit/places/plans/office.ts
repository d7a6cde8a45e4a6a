/** The office of the boss. */

import { at, C, WALL } from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';

/** The office: the boss's desk, files, a view of the town. */
const office: Plan = {
  wall: WALL.lilac,
  floor: '#9FB2D6',
  accent: '#8E9BD0',
  // Furniture is placed by its foot, so a thing on top of it stands at the furniture's y less its
  // height. The files at 44 with a height of 250 carry the trophy and the plant at -206, the
  // printer's cabinet gives 48 - 110 = -62 for the fax, and the desk gives 112 - 138 = -26 for the
  // computer, phone, coffee and noodles. Nothing computes these numbers, so whoever moves or
  // resizes a piece must adjust what stands on it. The light shares the computer's x of 506.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'carpet')],
    fixed: { window: at(F.window({ width: 330, height: 170 }), 402, -306) },
    furniture: {
      cooler: at(F.waterCooler(), 218, 36),
      files: at(F.cabinet({ width: 150, height: 250, rows: 4, colour: accent }), 92, 44),
      shelves: at(F.bookshelf({ width: 160, height: 330, colour: accent }), 906, 44),
      printer: at(F.cabinet({ width: 126, height: 110, columns: 2, rows: 1, colour: '#B9AFC6' }), 738, 48),
      chair: at(F.officeChair({ colour: '#5B7FD0' }), 300, 78),
      desk: at(F.desk({ width: 360, height: 138 }), 470, 112),
    },
    things: {
      chart: at(F.whiteboard('业绩', { width: 190, height: 130 }), 676, -338),
      clock: at(F.clock({ size: 72, hour: 17.98, colour: C.blue }), 848, -420),
      trophy: onTop('trophy', 70, 58, -206),
      plant: onTop('potted-plant', 84, 132, -206),
      aircon: at(F.airConditioner(), 110, -410),
      fax: onTop('printer', 92, 738, -62),
      computer: onTop('desktop-computer', 110, 506, -26),
      phone: onTop('telephone', 56, 606, -26),
      coffee: onTop('hot-beverage', 48, 404, -26),
      papers: onTop('books', 56, 916, -288),
      trex: onTop('sauropod', 56, 868, -288),
      bin: onFloor('wastebasket', 82, 838, 116),
      note: onFloor('page-with-curl', 42, 772, 138, { turn: 60 }),
      noteFar: onFloor('page-facing-up', 40, 900, 150, { turn: -50 }),
      cat: onTop('cat', 74, 290, -98),
      racket: onFloor('ping-pong', 56, 940, 216),
      noodles: onTop('steaming-bowl', 52, 360, -26),
      slippers: onFloor('thong-sandal', 50, 556, 138),
      money: hung('money-with-wings', 62, 560, -160),
      banana: onFloor('banana', 48, 700, 206, { turn: 20 }),
      plug: onFloor('electric-plug', 46, 330, 222, { turn: 40 }),
      skateboard: onFloor('skateboard', 84, 96, 246),
      briefcase: onFloor('briefcase', 84, 206, 176),
      boxes: at(F.carton({ width: 116, height: 76 }), 76, 166),
      duck: onTop('duck', 50, 92, 88),
    },
    lights: [at(glow(120, '#BFEBFF'), 506, -76)],
  }),
};

/**
 * This key is a bare name, while the desk seen from near, also called `office` in its own module,
 * is exported as 'officeFloor.desk'; the two don't clash.
 */
export default { office };
