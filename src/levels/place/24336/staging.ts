/** Who dances where on the record, and how large: the nearer, the larger. The middle of the front is left to somebody else. */
import type { Stage } from '../../../common/place/staged.ts';

export const STAGE: Stage = {
  2: [228, 334, 1.02],
  8: [338, 308, 1.02],
  6: [448, 294, 1.02],
  4: [562, 294, 1.02],
  23: [668, 308, 1.02],
  16: [776, 334, 1.02],
  12: [226, 512, 1.2],
  22: [350, 492, 1.12],
  20: [642, 490, 1.14],
  14: [766, 514, 1.16],
  18: [262, 712, 1.66],
  10: [738, 706, 1.74],
};
