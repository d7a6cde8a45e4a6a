/*
 * Sets up the ranking scene: gods come in waves and are dragged to ten tiers, and the summit
 * follows as the closing picture.
 */
import { actor, lastScene, rankScene, screenSpot, standing, thing, tiers } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The 136 is the distance between treads in pictures.ts; change both or nobody stands on a step.
 * The waves fill the lowest five steps first and leave the soup for last.
 */
export default rankScene({
  id: -22952,
  level,
  texts,
  innocent: [actor('judge', [284, -268], { scale: 0.44 }), thing('ant', [300, -634])],
  above: [
    lastScene(
      'summit',
      actor('lady', screenSpot(500, 1130), { scale: 1.1 }),
      standing('gods', screenSpot(0, 0)),
      actor('umpire', screenSpot(640, 1350), { scale: 0.8 }),
    ),
  ],
  vacant: 'waiting',
  size: [116, 131],
  pitch: [140, 131],
  places: tiers(10, 136, 56),
  waves: [[10, 9, 8, 7, 6], [5, 4, 3, 2], [1]],
  start: 330,
});
