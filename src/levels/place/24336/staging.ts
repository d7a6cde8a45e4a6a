/** Who dances where on the record, and how large: the nearer, the larger. The middle of the front is left to somebody else. */
import type { Stage } from '../../../common/place/staged.ts';

export const STAGE: Stage = {
  2: [238, 322, 0.84],
  8: [332, 298, 0.82],
  6: [444, 288, 0.82],
  4: [556, 288, 0.82],
  23: [664, 298, 0.82],
  16: [758, 322, 0.84],
  12: [226, 508, 1.3],
  22: [350, 480, 1.18],
  20: [642, 480, 1.24],
  14: [766, 512, 1.22],
  18: [262, 712, 1.66],
  10: [738, 706, 1.74],
};
