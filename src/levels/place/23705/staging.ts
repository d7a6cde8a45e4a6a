/** Where the stalls stand, and how large: the nearer, the larger. Between them runs the lane, and at its end somebody nods. */
import type { Stage } from '../../../common/place/staged.ts';

export const STAGE: Stage = {
  27: [228, 256, 0.84],
  28: [376, 250, 0.84],
  31: [628, 250, 0.84],
  30: [776, 256, 0.84],
  29: [226, 406, 1],
  32: [362, 412, 0.98],
  33: [632, 420, 1],
  34: [756, 396, 1],
  35: [240, 650, 1.16],
  36: [788, 656, 1.1],
};
