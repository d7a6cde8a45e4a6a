import { actor, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const sky = (column: number, row: number): XY => [(column - 3) * 120 - 58, 508 - row * 142 + (column % 2) * 14];

/** Mended ones lie mixed on the clouds, beside the ladder. */
const lying = (id: number): XY => {
  const i = (id * 7) % 15;
  return [(i % 5) * 128 - 312 + (i % 2) * 8, -266 - Math.floor(i / 5) * 76];
};

export default pileScene({
  id: -22757,
  level,
  texts,
  outlines: true,
  alive: true,
  scenery: [
    sprite('ladder=ladder', { at: [338, -120] }),
    actor('master', [318, -226], { scale: 0.46 }),
    sprite('window=window', { at: [-40, -346], active: false }),
  ],
  pieces: Object.fromEntries(
    Array.from({ length: 15 }, (_, i) => [i + 1, { at: sky((i % 5) + 1, Math.floor(i / 5) + 1), from: lying(i + 1) }]),
  ),
});
