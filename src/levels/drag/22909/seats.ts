import type { XY } from '../../../common/drag/index.ts';

/** Middle of the table, which is seen from the side of whoever reads the menu. */
export const MIDDLE: XY = [0, -140];

/** Fourteen places in two rows that bend outwards, clockwise from the top; `out` is how far from the middle the outermost lie. */
export const around = (out: number, aside = 0): XY[] =>
  Array.from({ length: 14 }, (_, i) => {
    const column = i < 4 ? i : i > 10 ? i - 14 : 7 - i;
    const side = i < 4 || i > 10 ? 1 : -1;
    return [MIDDLE[0] + column * 101 + aside, MIDDLE[1] + side * (out + 38 * (1 - (column / 3) ** 2))];
  });
