import { actor, grid, lastScene, screenSpot, standing, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default stripScene({
  id: -22910,
  level,
  texts,
  board: [
    standing('wall', [0, 0]),
    actor('nosy', [-268, -182], { scale: 1.26 }),
    actor('reads', [146, -142], { scale: 1.26 }),
    actor('sleeps', [-18, -160], { scale: 1.26 }),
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
      actor('he', screenSpot(330, 1350), { scale: 2 }),
      actor('she', screenSpot(670, 1340), { scale: 2 }),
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
