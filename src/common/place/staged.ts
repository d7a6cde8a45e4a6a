/** Places of many at once: crowds in depth, and parts that make one thing. */
import type { Place } from './placeScene.ts';

/** Where each of them has the feet, and the size at which the pictures 'old3' and 'new3' are drawn. */
export type Stage = Readonly<Record<string, readonly [x: number, y: number, scale: number]>>;

/** The nearer somebody stands, the larger, and before all who are farther away. Each one's place: the picture 'old3' until the card 3 comes, then the figure 'new3'. */
export const staged = (stage: Stage): Record<string, Place> =>
  Object.fromEntries(
    Object.entries(stage).map(([id, [x, y]]): [string, Place] => [
      id,
      { at: [x, y, Math.floor(y / 170)], was: `old${id}`, as: `new${id}`, acts: true },
    ]),
  );

/** Parts of one thing, all drawn from the same point, the hindmost first: the card 3 becomes the picture 'part3'. */
export const assembled = (
  [x, y, z]: readonly [x: number, y: number, z: number],
  ...ids: readonly number[]
): Record<string, Place> =>
  Object.fromEntries(ids.map((id, i): [number, Place] => [id, { at: [x, y, z + i], as: `part${id}` }]));
