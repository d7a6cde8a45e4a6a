import type { ScrewBoardOptions } from '../../../common/machine/physics/ScrewBoardLevel.ts';
import type { HoleData } from '../../../common/machine/sheets.ts';

/** Holes of the wall by column and row, 120 apart. */
const at = (column: number, row: number, more: Partial<HoleData> = { isNail: true }): HoleData => ({
  at: [-240 + column * 120, 376 - row * 116],
  ...more,
});

/** Forty years, one sheet on the other; three holes are free, two of them where nothing ever hangs, and one more belongs to the biscuit tin. */
export default {
  holes: [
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
    ...[at(3, 1, {}), at(0, 4, { isLockHole: true }), at(-0.78, 0, {}), at(4.78, 0, {})],
  ],
  boards: [
    { name: 'basin', holes: [0], radius: 92 },
    { name: 'washer', holes: [1, 0, 2] },
    { name: 'tray', holes: [3, 4] },
    { name: 'lid', holes: [5], radius: 66 },
    { name: 'barrel', holes: [6, 7] },
    { name: 'fender', holes: [8, 9] },
    { name: 'number', holes: [10] },
    { name: 'biscuits', holes: [11, 12] },
    { name: 'lunch', holes: [13, 14] },
  ],
} satisfies ScrewBoardOptions;
