/** Where the stalls stand, and how large: the nearer, the larger. Before them all the girl with her two coins. */
import type { Stage } from '../../../common/place/staged.ts';

export const STAGE: Stage = {
  27: [238, 290, 1.02],
  28: [410, 284, 1.02],
  29: [586, 284, 1.02],
  30: [760, 290, 1.02],
  31: [232, 486, 1.14],
  32: [416, 474, 1.14],
  33: [588, 474, 1.14],
  34: [770, 486, 1.14],
  35: [246, 712, 1.4],
  36: [756, 712, 1.4],
};
