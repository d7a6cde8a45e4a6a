/** Where everybody stands: four steps in half a circle, an aisle between them, and on it the highest stool. */
type XY = readonly [x: number, y: number];

const WIDE = [-292, -146, 0, 146, 292];
const PARTED = [-292, -148, 148, 292];
/** Steps from the back to the front, right and up from the board's middle. */
export const STEPS: readonly (readonly [y: number, ids: readonly string[], xs: readonly number[]])[] = [
  [268, ['51', '35', '11', '52', '51b'], WIDE],
  [104, ['38', '17', '46', '39'], PARTED],
  [-62, ['14', '53', '48', '55'], PARTED],
  [-232, ['38b', '61', '60', '62', '39b'], WIDE],
];
/** The ends of a step are nearer to us. */
export const dip = (x: number): number => 30 * (x / 292) ** 2;
export const PLACES: ReadonlyMap<string, XY> = new Map(
  STEPS.flatMap(([y, ids, xs]) => ids.map((id, i): [string, XY] => [id, [xs[i] ?? 0, y - dip(xs[i] ?? 0)]])),
);
/** She sits in the middle of it all; the conductor is us. */
export const GIRL: XY = [0, -66];
export const HAND: XY = [196, -463];
