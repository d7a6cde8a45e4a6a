/*
 * Sets out the yard with its bars, things and bystanders, and the last scene over it. From the
 * level's asks it makes one kite for each number, all at the same spot and inactive at first; each
 * needs a picture of that name.
 */
import { actor, lastScene, screenSpot, sprite, standing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The gold lies where it has lain for forty years: on the pickles. The uppermost bar is the last one here. */
const ROWS = [5, 4, 3, 1];
/**
 * The rows add up to 13, one bar for each of the 13 asks. Half the row's width is taken off, so
 * five bars run from x = -140 to 140. Rows rise by 31 from -134, which leaves the single last bar
 * at 0, -41.
 */
const bars = ROWS.flatMap((count, row) =>
  Array.from({ length: count }, (_, i) => [(i - (count - 1) / 2) * 70, row * 31 - 134] as const),
);

/**
 * In the last scene the boy stands on the crates: they are placed at 1330 and are 190 high, which
 * gives his 1140. Move one and the other must follow.
 */
export default tokenScene({
  id: -24139,
  level,
  texts,
  token: 'token',
  tokens: bars,
  scenery: [sprite('line=line', { at: [168, 306], ownOrigin: true })],
  innocent: [
    actor('nai', [-204, -214], { scale: 0.62 }),
    actor('kid', [250, -216], { scale: 0.6, z: 4 }),
    sprite('chair=chair', { at: [140, -84], ownOrigin: true, scale: 0.56, z: -1 }),
    sprite('dog=dog', { at: [222, -424], z: 4 }),
  ],
  front: [
    sprite('string=string', { at: [4, 236], ownOrigin: true }),
    ...level.asks.map((one) =>
      sprite(`ask${one}=ask${one}`, { at: [4, 322], ownOrigin: true, angle: 4, active: false }),
    ),
  ],
  things: {
    1: { at: [-312, -446], scale: 0.9, z: 4 },
    2: { at: [-262, -318], scale: 0.98, z: 2 },
    3: { at: [262, -70], scale: 0.86, z: -2 },
    4: { at: [-270, -66], scale: 0.9, z: -2 },
    5: { at: [280, -290], scale: 0.78, z: 2 },
    6: { at: [336, -150], scale: 0.66, z: 0 },
    7: { at: [-322, -140], scale: 0.74, z: 0 },
    8: { at: [322, 20], scale: 0.7, z: -3 },
    9: { at: [-262, 70], z: -4 },
    10: { at: [294, 188], scale: 1.16, z: -1 },
    11: { at: [206, 222], scale: 0.92, z: -1 },
    12: { at: [318, -448], scale: 0.74, z: 5 },
    13: { at: [0, -592], z: 3 },
  },
  above: [
    lastScene(
      'wiped',
      standing('stone', screenSpot(500, 1076)),
      actor('girl', screenSpot(560, 652), { scale: 0.86, by: 'lap' }),
      standing('crates', screenSpot(226, 1330)),
      actor('boy', screenSpot(226, 1140), { scale: 1.1 }),
      actor('hushes', screenSpot(790, 1330), { scale: 1.12 }),
    ),
  ],
});
