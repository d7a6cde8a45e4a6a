/** Where the stalls stand, and how large: the nearer, the larger. Between them runs the lane, and at its end somebody nods. */
import type { Stage } from '../../../common/place/staged.ts';

export const STAGE: Stage = {
  27: [222, 252, 0.86],
  28: [366, 248, 0.86],
  31: [626, 248, 0.86],
  30: [770, 252, 0.86],
  29: [216, 424, 0.94],
  32: [348, 434, 0.94],
  33: [656, 434, 0.96],
  34: [776, 424, 0.94],
  35: [244, 684, 1.24],
  36: [768, 690, 1.2],
};
