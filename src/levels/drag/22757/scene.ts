import { actor, lastScene, pileScene, screenSpot, standing, thing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The village lies on a slope: how much lower each house of a street stands than the first. */
const SLOPE = [0, -26, -6, -30];
/** Who lives where, the farthest street first: the light of a roof falls into the next window. */
const STREETS = [
  [1, 8, 5, 15],
  [14, 12, 6, 9],
];
const SCALE = 1.27;
const homes = Object.fromEntries(
  STREETS.flatMap((street, row) =>
    street.map((id, i): [number, XY] => [id, [(i - 1.5) * 186, 318 - row * 296 + (SLOPE[i] ?? 0)]]),
  ),
);
/** Mended ones lie mixed on the clouds, beside the moon. */
const lying = (i: number): XY => [(i % 4) * 134 - 306 + (i > 3 ? 12 : 0), -286 - Math.floor(i / 4) * 126];
const MIXED = [12, 9, 1, 6, 5, 14, 8, 15];

export default pileScene({
  id: -22757,
  level,
  texts,
  outlines: true,
  innocent: [
    thing('moon', [278, -352]),
    actor('master', [280, -330], { by: 'lap', scale: 0.56 }),
    thing('firefly', [206, -240]),
  ],
  pieces: Object.fromEntries(
    MIXED.map((id, i) => [id, { at: homes[id] ?? [0, 0], from: lying(i), turns: true, scale: SCALE }]),
  ),
  front: [5, 6, 8, 9, 12].map((id) => thing(`dark${id}`, homes[id] ?? [0, 0], { scale: SCALE })),
  above: [lastScene('found', standing('glasses', screenSpot(500, 900)))],
});
