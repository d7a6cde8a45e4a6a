/** What thieves wear round their eyes. */
import { cel, cutOut, type Drawing, ellipse } from '../draw/index.ts';

/** One sees by it what somebody has come for: `{ bears: { face: burglarMask() } }`. */
export const burglarMask = (colour = '#3B3350'): Drawing =>
  cutOut(
    cel('M-62,-20Q0,-30 62,-20L60,16Q34,28 0,8Q-34,28 -60,16z', colour, { line: 4 }),
    ellipse(-30, -3, 15, 16) + ellipse(30, -3, 15, 16),
  );
