/** Who stands where in the park, and how large: the nearer, the larger. In front the one who wants to go home. */
import type { Stage } from '../../../common/place/staged.ts';

export const STAGE: Stage = {
  1: [212, 344, 1.12],
  10: [356, 334, 1.12],
  4: [496, 330, 1.12],
  41: [634, 338, 1.12],
  8: [752, 344, 1.12],
  9: [268, 530, 1.36],
  6: [408, 516, 1.36],
  3: [612, 516, 1.36],
  7: [764, 530, 1.36],
  5: [232, 708, 1.74],
  2: [690, 708, 1.74],
};
