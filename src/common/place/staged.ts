/** Crowds in depth: the nearer somebody stands, the larger, and before all who are farther away. */
import type { Place } from './placeScene.ts';

/** Where each of them has the feet, and the size at which the pictures 'old3' and 'new3' are drawn. */
export type Stage = Readonly<Record<string, readonly [x: number, y: number, scale: number]>>;

/** Each one's place: the picture 'old3' until the card 3 comes, then the figure 'new3'. */
export const staged = (stage: Stage): Record<string, Place> =>
  Object.fromEntries(
    Object.entries(stage).map(([id, [x, y]]): [string, Place] => [
      id,
      { at: [x, y, Math.floor(y / 170)], was: `old${id}`, as: `new${id}`, acts: true },
    ]),
  );
