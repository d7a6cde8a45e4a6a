/** Who stands where along the path, and how large: the nearer, the larger. The middle is his, up to the house. */
import type { Stage } from '../../../common/place/staged.ts';

export const STAGE: Stage = {
  1: [226, 320, 0.82],
  6: [352, 312, 0.86],
  41: [500, 322, 0.78],
  4: [640, 312, 0.82],
  8: [760, 316, 0.82],
  9: [236, 504, 1.04],
  10: [366, 486, 1],
  3: [590, 448, 0.96],
  7: [770, 506, 1.06],
  5: [236, 704, 1.3],
  2: [716, 704, 1.3],
};
