/*
 * Places the two panes, the figures before them and the closing picture, and passes them to
 * rankScene with the level's rules and texts.
 */
import { actor, lastScene, rankScene, screenSpot, standing, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Both places are centred on the panes drawn in pictures.ts: -364 + 134 = -230 and -84 + 134 = 50.
 * Move one and the other must follow.
 */
export default rankScene({
  id: -23589,
  level,
  texts,
  size: [104, 117],
  pitch: [132, 100],
  innocent: [thing('poster', [285, 20], [150, 560]), thing('umbrella', [-84, -106])],
  front: [
    standing('drips', [-304, -180]),
    actor('nuo', [-230, -244], { by: 'lap', scale: 0.8 }),
    actor('xu', [50, -244], { by: 'lap', scale: 0.8 }),
  ],
  places: {
    1: { at: [-230, 60], size: [272, 580], seats: [-230, 146], rows: 3 },
    2: { at: [50, 60], size: [272, 580], seats: [50, 146], rows: 3 },
  },
  above: [
    lastScene(
      'noodles',
      actor('both1', screenSpot(312, 1144), { by: 'lap', scale: 0.95 }),
      actor('both2', screenSpot(454, 1144), { by: 'lap', scale: 0.95 }),
      standing('knees', screenSpot(636, 1148), { scale: 0.9 }),
    ),
  ],
});
