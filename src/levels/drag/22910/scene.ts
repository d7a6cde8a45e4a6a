import { actor, grid, lastScene, screenSpot, standing, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default stripScene({
  id: -22910,
  level,
  texts,
  board: [
    standing('wall', [0, 0]),
    actor('nosy', [-262, -30], { scale: 0.95 }),
    actor('reads', [-20, -46], { scale: 0.95 }),
    actor('sleeps', [118, -58], { scale: 0.95 }),
    standing('screen', [0, 0]),
  ],
  frame: 'own',
  size: [72, 80],
  plates: false,
  // Read and gone.
  clues: [266, 20],
  cluesGo: true,
  above: [
    lastScene(
      'lap',
      actor('he', screenSpot(290, 1350), { scale: 1.86 }),
      actor('she', screenSpot(724, 1346), { scale: 1.86 }),
      standing('row', screenSpot(500, 1316)),
    ),
  ],
  spots: Object.fromEntries(
    Object.entries(
      grid(
        [
          [1, 8],
          [2, 9],
          [3, 10],
          [4, 11],
          [5, 12],
          [6, 13],
          [7, 14],
        ],
        [330, 68],
        106,
      ),
    ).map(([id, [x, y]]) => [id, [x - 118, y]]),
  ),
});
