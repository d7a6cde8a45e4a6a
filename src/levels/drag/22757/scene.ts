import { actor, lastScene, pileScene, screenSpot, standing, thing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The village lies on a slope: how much lower each house of a street stands than the first. */
const SLOPE = [0, -30, -8, -34, -14];
/** Who lives where, the farthest street first. */
const STREETS = [
  [8, 2, 13, 5, 10],
  [15, 11, 6, 12, 1],
  [3, 9, 4, 14, 7],
];
const homes = STREETS.flatMap((street, row) =>
  street.map((id, i): [number, XY] => [id, [(i - 2) * 147, 354 - row * 194 + (SLOPE[i] ?? 0)]]),
);
/** Mended ones lie mixed on the clouds, beside the moon. */
const lying = (id: number): XY => {
  const i = (id * 7) % 15;
  return [(i % 5) * 106 - 318 + (i % 2) * 8, -268 - Math.floor(i / 5) * 78];
};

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
  pieces: Object.fromEntries(homes.map(([id, at]) => [id, { at, from: lying(id), turns: true }])),
  above: [lastScene('found', standing('glasses', screenSpot(500, 900)))],
});
