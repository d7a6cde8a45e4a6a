/** Who dances where on the record, and how large: the nearer, the larger. The middle of the front is left to somebody else. */
import type { Stage } from '../../../common/place/staged.ts';

export const STAGE: Stage = {
  2: [238, 326, 0.92],
  8: [332, 300, 0.9],
  6: [444, 288, 0.9],
  4: [556, 288, 0.9],
  23: [664, 300, 0.9],
  16: [758, 326, 0.92],
  12: [222, 500, 1.16],
  22: [338, 474, 1.12],
  20: [652, 470, 1.12],
  14: [766, 506, 1.12],
  18: [262, 704, 1.52],
  10: [740, 700, 1.62],
};
