/** Things that change before the player's eyes: pictures of before and after in one line. */
import { cel, type Drawing, ellipse, fill, INK, line, onFeet, path, polygon, stack } from '../draw/index.ts';
import type { PictureRecipe } from '../recipes.ts';

const LOOKS = ['', 'new', 'old'];

const standing = (picture: PictureRecipe): PictureRecipe => ('svg' in picture ? onFeet(picture as Drawing) : picture);

/**
 * By number, what was and what becomes of it: `changing({ 1: [prop('candle', 90), floorLamp()] })` makes the pictures '1' and '1new'.
 * A third one is '1old', where there are two clocks. Drawings come with their origin under the middle of their foot.
 */
export function changing(things: Readonly<Record<number, readonly PictureRecipe[]>>): Record<string, PictureRecipe> {
  return Object.fromEntries(
    Object.entries(things).flatMap(([name, pictures]) =>
      pictures.map((picture, i) => [name + LOOKS[i], standing(picture)]),
    ),
  );
}

/** One of the two clocks that turn time for a single thing: 'old' goes back, 'new' forward. */
export function turningClock(way: 'old' | 'new', size = 92): Drawing {
  const isBack = way === 'old';
  const r = size / 2;
  const side = isBack ? -1 : 1;
  const colour = isBack ? '#E58A2E' : '#2F9BE0';
  const triangle = (x: number) => polygon([x + side * r * 0.3, r * 0.3], [x, r * 0.06], [x, r * 0.54]);
  return stack(
    cel(ellipse(0, 0, r), colour),
    cel(ellipse(0, 0, r * 0.78), isBack ? '#FFF0D0' : '#E6F8FF', { line: 3.5 }),
    fill(triangle(-side * r * 0.3) + triangle(0), colour),
    line(path`M0,${-r * 0.12}V${-r * 0.58}M0,${-r * 0.12}h${side * r * 0.36}`, INK, 5),
  );
}
