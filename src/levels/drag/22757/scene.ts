import { actor, lastScene, pileScene, screenSpot, standing, thing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** His house stands in the middle of the village, all others around it. */
const SCALE = 1.13;
const homes: Record<number, XY> = {
  6: [0, 224],
  1: [-282, 336],
  8: [-282, 110],
  15: [282, 322],
  9: [282, 96],
  14: [-196, -118],
  5: [0, -128],
  12: [196, -118],
};
/** Mended ones lie mixed on the clouds, beside the moon. */
const lying = (i: number): XY => [(i % 4) * 142 - 304 + (i > 3 ? 12 : 0), -296 - Math.floor(i / 4) * 118];
const MIXED = [12, 9, 1, 6, 5, 14, 8, 15];

export default pileScene({
  id: -22757,
  level,
  texts,
  outlines: true,
  innocent: [
    thing('moon', [302, -388], { scale: 0.7 }),
    actor('master', [304, -372], { by: 'lap', scale: 0.42 }),
    thing('firefly', [252, -312]),
  ],
  pieces: Object.fromEntries(
    MIXED.map((id, i) => [id, { at: homes[id] ?? [0, 0], from: lying(i), turns: true, scale: SCALE }]),
  ),
  front: [5, 6, 8, 9, 12].map((id) => thing(`dark${id}`, homes[id] ?? [0, 0], { scale: SCALE })),
  above: [lastScene('found', standing('glasses', screenSpot(500, 900)))],
});
