import { actor, lastScene, type Piece, pileScene, screenSpot, standing, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The rooster stands beside the chick, the cat over the salt, and it rains on whoever waits for the certificate. */
const CLOUDS = [1, 2, 3, 7, 5, 6, 4, 8, 9, 10, 11, 12, 13, 14, 15, 16, 21, 18, 19, 20, 17, 22, 23];
const DRIFT = [0, 56, -14];
const cloud = (i: number): Piece => {
  const row = Math.floor(i / 8);
  return {
    at: [((i % 8) - 3.5) * 182 + (i % 3) * 12 - 12 + (DRIFT[row] ?? 0), 250 - row * 126 + ((i * 3) % 4) * 14],
    turns: true,
  };
};

export default pileScene({
  id: -22957,
  level,
  texts,
  wide: 'bg2',
  outlines: true,
  rows: 3,
  pile: [0, -372],
  scenery: [standing('fliers', [0, 0])],
  innocent: [
    actor('grandpa', [-120, -232], { scale: 0.5 }),
    actor('jiaHao', [130, -228], { scale: 0.48 }),
    thing('hawk', [-150, 396]),
  ],
  above: [
    lastScene(
      'champion',
      actor('loser', screenSpot(292, 1320), { scale: 0.86 }),
      actor('winner', screenSpot(606, 1330)),
    ),
  ],
  pieces: {
    ...Object.fromEntries(CLOUDS.map((kite, i) => [kite, cloud(i)])),
    24: { at: [0, 372], turns: true },
  },
});
