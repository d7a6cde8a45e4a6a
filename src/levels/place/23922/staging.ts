/** Who stands where along the path, and how large: the nearer, the larger. The middle is his, up to the house. */
import type { Stage } from '../../../common/place/staged.ts';

export const STAGE: Stage = {
  1: [226, 344, 1],
  10: [352, 336, 1],
  41: [500, 330, 0.8],
  4: [648, 336, 1],
  8: [772, 330, 0.94],
  9: [240, 512, 1.3],
  6: [372, 500, 1.3],
  3: [628, 482, 1.24],
  7: [756, 520, 1.3],
  5: [246, 712, 1.68],
  2: [698, 712, 1.68],
};
