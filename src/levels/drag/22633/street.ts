/** Where the eleven stand around the pot, from the one to the right of 方冬梅 on. */
import type { XY } from '../../../common/drag/index.ts';

export const FEET: readonly XY[] = [
  [158, 146],
  [286, 128],
  [294, -84],
  [286, -290],
  [142, -308],
  [-6, -316],
  [-154, -308],
  [-302, -290],
  [-326, -84],
  [-322, 128],
  [-194, 146],
];
