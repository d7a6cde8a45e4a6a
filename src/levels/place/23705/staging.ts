/** Where the stalls stand, and how large: the nearer, the larger. Between them runs the lane, and at its end somebody nods. */
import type { Stage } from '../../../common/place/staged.ts';

export const STAGE: Stage = {
  27: [228, 250, 0.76],
  28: [376, 244, 0.76],
  31: [628, 244, 0.76],
  30: [776, 250, 0.76],
  29: [226, 406, 1],
  32: [362, 412, 0.98],
  33: [632, 420, 1],
  34: [756, 396, 1],
  35: [252, 680, 1.42],
  36: [758, 686, 1.34],
};
