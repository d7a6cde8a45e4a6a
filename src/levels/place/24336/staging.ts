/** Who dances where on the record, and how large: the nearer, the larger. The middle of the front is left to somebody else. */
import type { Stage } from '../../../common/place/staged.ts';

export const STAGE: Stage = {
  2: [230, 328, 0.94],
  8: [336, 304, 0.92],
  6: [446, 292, 0.92],
  4: [556, 292, 0.92],
  23: [662, 304, 0.92],
  16: [768, 328, 0.94],
  12: [226, 512, 1.2],
  22: [350, 492, 1.12],
  20: [642, 490, 1.14],
  14: [766, 514, 1.16],
  18: [262, 712, 1.66],
  10: [738, 706, 1.74],
};
