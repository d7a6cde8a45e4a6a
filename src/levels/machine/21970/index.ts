import type { ScrewBoardOptions } from '../../../common/machine/physics/ScrewBoardLevel.ts';
import type { HoleData } from '../../../common/machine/sheets.ts';

/** Holes of the wall by column and row, 120 apart. */
const at = (column: number, row: number, more: Partial<HoleData> = { isNail: true }): HoleData => ({
  at: [-240 + column * 120, 376 - row * 116],
  ...more,
});

/** Forty years, one sheet on the other; five holes are free, four of them where nothing ever hangs, and one more belongs to the biscuit tin. */
export default {
  holes: [
    // Outside of the window: what hangs here is out of the way, so these are tried first.
    ...[at(-0.78, 0, {}), at(4.78, 0, {}), at(-0.78, 1, {}), at(4.78, 1, {})],
    ...[
      at(2, 2, { isNail: true, isLockNail: true }),
      at(1, 2),
      at(3, 2),
      at(0, 1),
      at(0, 3),
      at(1, 1),
      at(1, 0),
      at(4, 0),
    ],
    ...[at(4, 1), at(4, 3), at(2, 1), at(2, 3), at(3, 3), at(1, 3), at(1, 4)],
    ...[at(3, 1, {}), at(0, 4, { isLockHole: true })],
  ],
  boards: [
    { name: 'basin', holes: [4], radius: 92 },
    { name: 'washer', holes: [5, 4, 6] },
    { name: 'tray', holes: [7, 8] },
    { name: 'lid', holes: [9], radius: 66 },
    { name: 'barrel', holes: [10, 11] },
    { name: 'fender', holes: [12, 13] },
    { name: 'number', holes: [14] },
    { name: 'biscuits', holes: [15, 16] },
    { name: 'lunch', holes: [17, 18] },
  ],
} satisfies ScrewBoardOptions;
