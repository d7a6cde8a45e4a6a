/** Who dances where on the square, and how large: the nearer, the larger; who is low stands in front. */
import type { Stage } from '../../../common/place/staged.ts';

export const STAGE: Stage = {
  2: [206, 324, 1.02],
  8: [344, 318, 1.02],
  6: [484, 316, 1.02],
  4: [640, 318, 1.02],
  23: [766, 322, 1.02],
  12: [238, 540, 1.4],
  22: [406, 532, 1.4],
  20: [576, 534, 1.4],
  16: [744, 540, 1.4],
  18: [268, 712, 1.7],
  10: [488, 704, 1.76],
  14: [700, 708, 1.72],
};
