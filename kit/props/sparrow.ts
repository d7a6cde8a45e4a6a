/** Sparrows: they hold meetings, queue up, and apply for jobs. */
import { at, cel, type Drawing, ellipse, fill, INK, line, NOTHING, rod, stack } from '../draw/index.ts';

const [BROWN, DARK, PALE] = ['#A96B3F', '#6E4028', '#F3DCBB'];

export interface SparrowOptions {
  /** From the side, looking right, or from behind. */
  from?: 'side' | 'behind';
  /** A straw in its beak. */
  straw?: boolean;
  /** A wing held out, to be shaken. */
  wing?: boolean;
}

/** A sparrow, some 74 high; origin at its feet. `sparrow({ from: 'behind', straw: true })` queues up. */
export function sparrow({ from = 'side', straw = false, wing = false }: SparrowOptions = {}): Drawing {
  const stalk = (x: number, y: number, turn: number) =>
    straw ? at(rod('M-6,0H40', '#FFDE72', 4.5, { line: 2.25 }), x, y, { turn }) : NOTHING;
  if (from === 'behind')
    return stack(
      stalk(10, -58, -14),
      cel('M-10,-12H10L14,20Q0,26 -14,20z', DARK, { line: 4 }),
      cel(ellipse(0, -26, 28, 26), BROWN, { line: 4.5 }),
      cel(ellipse(0, -58, 20, 18), '#8C4F2E', { line: 4.5 }),
      fill('M-18,-50Q-10,-40 -4,-46L-12,-58zM18,-50Q10,-40 4,-46L12,-58z', PALE),
      line('M-20,-36Q-16,-12 -2,-6M20,-36Q16,-12 2,-6M0,-40V-16', DARK, 5),
    );
  return stack(
    line('M-4,-6V0M8,-6V0', INK, 5),
    cel('M-22,-30L-52,-24L-50,-10L-16,-12z', DARK, { line: 4 }),
    cel(ellipse(0, -28, 29, 23), PALE, { line: 4.5, inside: fill('M-32,-54H12Q4,-20 -32,-4z', BROWN) }),
    wing
      ? cel('M2,-36Q26,-44 46,-34Q36,-18 8,-20z', DARK, { line: 4 })
      : cel('M-26,-36Q2,-40 10,-22Q-12,-6 -30,-20z', DARK, { line: 4 }),
    cel(ellipse(15, -55, 20, 18), PALE, { line: 4.5, inside: fill('M-10,-80H40V-58Q14,-66 -10,-50z', '#8C4F2E') }),
    fill(ellipse(13, -48, 5, 4), DARK),
    cel('M33,-60L47,-54L32,-49z', '#4A3B44', { line: 3 }),
    fill(ellipse(22, -57, 3.6, 4.4), INK),
    stalk(40, -54, -18),
  );
}

/** A nest with room for one who broods; origin at its foot. */
export const nest = (brooding = NOTHING): Drawing =>
  stack(
    at(brooding, 0, -14),
    cel('M-50,-26Q0,-14 50,-26Q46,4 0,4T-50,-26z', '#D9A94E', { line: 4.5 }),
    line('M-58,-20L-20,-10M58,-22L14,-8M-34,-2L6,-12M30,-2L-4,-10', '#9C6A2E', 4),
  );
