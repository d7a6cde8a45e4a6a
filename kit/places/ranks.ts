/** Many of the same, row behind row, and one that is different; and the shadow that somebody throws on a wall. */
import { at, type Drawing, silhouette, stack } from '../draw/index.ts';

export interface RanksOptions {
  rows?: number;
  columns?: number;
  /** Width over which the nearest row spreads. */
  width?: number;
  /** Stands in the place of one: its row from the back and its column, both from 1. */
  odd?: { row: number; column: number; who: Drawing };
}

/** An army, a choir, a queue: `ranks((i) => person(…), { odd: { row: 2, column: 3, who } })`. Nearer rows are larger; origin between the feet of the nearest row. */
export function ranks(
  who: (index: number) => Drawing,
  { rows = 3, columns = 6, width = 1000, odd }: RanksOptions = {},
): Drawing {
  return stack(
    Array.from({ length: rows }, (_, row) => {
      const near = rows - 1 - row;
      const scale = 0.86 - near * 0.13;
      const step = (width / columns) * (1 - near * 0.09);
      return Array.from({ length: columns }, (_, i) => {
        const found = odd?.row === row + 1 && odd.column === i + 1 ? odd.who : who(row * columns + i);
        return at(found, (i - (columns - 1) / 2 + (row % 2 ? 0.25 : -0.25)) * step, -near * 104, { scale });
      });
    }),
  );
}

/** What somebody throws on the wall when the light stands low before them: larger, dark, soft. Put it behind them, on the floor line. */
export function wallShadow(who: Drawing, scale = 1.25, colour = '#4A2A5E'): Drawing {
  return at(silhouette(who, colour), 0, 0, { scale, opacity: 0.62 });
}
