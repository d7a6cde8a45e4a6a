/** Where the stalls stand, and how large: the nearer, the larger. Between them runs the lane, and at its end somebody nods. */
import type { Stage } from '../../../common/place/staged.ts';

export const STAGE: Stage = {
  27: [216, 236, 0.7],
  28: [362, 230, 0.7],
  31: [640, 230, 0.7],
  30: [782, 236, 0.7],
  29: [214, 400, 0.84],
  32: [334, 404, 0.82],
  33: [672, 408, 0.84],
  34: [782, 396, 0.84],
  35: [244, 684, 1.24],
  36: [768, 690, 1.2],
};
