import { actor, lastScene, type Piece, pileScene, screenSpot, standing, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Nine above, eight on both sides of the largest hollow, seven at the water. */
const print = (i: number): Piece => {
  const angle = [0, 8, -6, 0, 5, -8, 0][i % 7];
  if (i < 9) return { at: [(i - 4) * 160, 284 + (i % 2) * 12], angle };
  if (i < 17) return { at: [i < 13 ? (i - 12) * 146 - 208 : (i - 13) * 146 + 208, 122], angle };
  return { at: [(i - 20) * 186, -44 + (i % 2) * 10], angle };
};

export default pileScene({
  id: -22956,
  level,
  texts,
  wide: 'bg2',
  outlines: true,
  rows: 3,
  pile: [0, -350],
  innocent: [
    standing('largest', [0, 126]),
    standing('rock', [-80, -232]),
    thing('crab', [168, -172]),
    standing('castle', [288, -176]),
  ],
  above: [
    lastScene(
      'evening',
      actor('boy', screenSpot(196, 1290), { scale: 0.9 }),
      actor('boss', screenSpot(806, 1330), { scale: 0.84 }),
    ),
  ],
  pieces: Object.fromEntries(Array.from({ length: 24 }, (_, i) => [i + 1, print(i)])),
});
