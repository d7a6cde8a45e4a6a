/*
 * Builds the strip scene of the castle: each entry of PLACES becomes a spot under its own id, so a
 * spot is moved in places.ts and not here. The cone, the bear and the closing cast stand at fixed
 * coordinates, which do not follow the towers.
 */
import { actor, lastScene, screenSpot, sprite, standing, stripScene } from '../../../common/drag/index.ts';
import { CastleLevel } from './CastleLevel.ts';
import level from './index.ts';
import { PLACES, SCALE } from './places.ts';
import texts from './texts.ts';

export default stripScene({
  id: -22328,
  level,
  texts,
  kind: CastleLevel,
  frame: 'own',
  size: [102, 115],
  plates: false,
  spots: PLACES.map(([id, [x, y]]) => [id, { at: [x, y], as: `on${id}`, scale: SCALE }]),
  innocent: [standing('cone', [336, -316]), standing('bear', [262, -236], { angle: -24 })],
  board: [sprite('wall=wall')],
  above: [
    lastScene(
      'straight',
      actor('guard', screenSpot(800, 930)),
      standing('duck', screenSpot(500, 972), { scale: 1.16 }),
      actor('teacher', screenSpot(252, 980), { scale: 0.96 }),
      actor('witness', screenSpot(712, 1024), { scale: 0.8 }),
    ),
  ],
});
