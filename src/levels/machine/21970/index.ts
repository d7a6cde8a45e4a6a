import type { ScrewBoardOptions } from '../../../common/machine/physics/ScrewBoardLevel.ts';
import type { HoleData } from '../../../common/machine/sheets.ts';

/** Holes of the wall by column and row, 120 apart. */
const at = (column: number, row: number, more: Partial<HoleData> = { isNail: true }): HoleData => ({
  at: [-240 + column * 120, 376 - row * 116],
  ...more,
});

/** Forty years, one sheet on the other; four holes are free, three of them where nothing ever hangs, and one more belongs to the biscuit tin. */
export default {
  holes: [
    // Outside of the window: what hangs here is out of the way, so these are tried first.
    ...[at(-0.78, 0, {}), at(4.78, 0, {}), at(4.78, 1, {})],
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
    { name: 'basin', holes: [3], radius: 92 },
    { name: 'washer', holes: [4, 3, 5] },
    { name: 'tray', holes: [6, 7] },
    { name: 'lid', holes: [8], radius: 66 },
    { name: 'barrel', holes: [9, 10] },
    { name: 'fender', holes: [11, 12] },
    { name: 'number', holes: [13] },
    { name: 'biscuits', holes: [14, 15] },
    { name: 'lunch', holes: [16, 17] },
  ],
} satisfies ScrewBoardOptions;
