/** Slippers that are bears. */
import { at, cel, type Drawing, ellipse, fill, INK, line, stack } from '../draw/index.ts';

/** One from the front, 100 wide, some 84 high; origin under its sole. */
export const bearSlipper = (colour = '#B97A4B'): Drawing =>
  stack(
    cel(ellipse(0, -8, 50, 10), '#F3E2CC', { line: 4.5 }),
    [-32, 32].map((x) => stack(cel(ellipse(x, -66, 15), colour, { line: 4.5 }), fill(ellipse(x, -65, 7), '#F3C9A0'))),
    cel('M-48,-14Q-56,-74 0,-76Q56,-74 48,-14Q0,-2 -48,-14z', colour, { line: 4.5 }),
    fill(ellipse(0, -28, 20, 14), '#F6DDBB'),
    fill(ellipse(0, -35, 7, 5), INK),
    line('M0,-32V-26M-8,-24Q0,-18 8,-24', INK, 3.5),
    [-22, 22].map((x) => fill(ellipse(x, -46, 4.5, 5.5), INK)),
  );

/** A pair of them on somebody's feet, so far apart. */
export const bearSlippers = (apart = 100, colour?: string): Drawing =>
  stack([-apart / 2, apart / 2].map((x) => at(bearSlipper(colour), x, 0)));
