import { actor, lastScene, screenSpot, standing, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The phone is longer than the window; so far up lies its first call. */
const UP = 290;

export default stripScene({
  id: -22910,
  level,
  texts,
  board: [
    standing('wall', [0, UP]),
    actor('nosy', [-262, UP - 30], { scale: 0.95 }),
    actor('reads', [-20, UP - 46], { scale: 0.95 }),
    actor('sleeps', [118, UP - 58], { scale: 0.95 }),
    standing('screen', [0, 0]),
  ],
  start: -UP,
  frame: 'own',
  size: [92, 104],
  plates: false,
  // Read and gone.
  clues: [60, 78],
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
    Array.from({ length: 14 }, (_, i) => [i + 1, [(i < 7 ? -166 : 166) + 88, 352 - (i % 7) * 146] as const]),
  ),
});
