/** Things that change before the player's eyes: pictures of before and after in one line. */
import { type Drawing, onFeet } from '../draw/index.ts';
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
