/*
 * Builds the scene for this level from the level, its texts and the stall positions in STAGE. Each
 * id in GIFTS becomes a picture with grandpa's own spot, scale and z, and starts with active:
 * false. The closing 'sky' scene is laid out with screenSpot instead of spot.
 */
import { actor, lastScene, placeScene, screenSpot, spot, staged, standing } from '../../../common/place/index.ts';
import level, { GIFTS } from './index.ts';
import { STAGE } from './staging.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23705,
  level,
  texts,
  places: staged(STAGE),
  scenery: [standing('bench', spot(502, 660), { z: 3, scale: 0.98 })],
  innocent: [
    actor('grandpa', spot(494, 586), { scale: 0.82, by: 'lap', z: 3 }),
    standing('balloon', spot(612, 664), { z: 3, scale: 1.1 }),
    standing('mitten', spot(404, 800), { z: 9, scale: 0.78 }),
  ],
  front: GIFTS.map((id) => standing(`gift${id}`, spot(494, 586), { scale: 0.82, z: 3, active: false })),
  above: [
    lastScene(
      'sky',
      standing('empty', screenSpot(330, 1290)),
      standing('flight', screenSpot(430, 990), { scale: 0.94 }),
      actor('sleeper', screenSpot(430, 990), { scale: 1.08 }),
      actor('holder', screenSpot(744, 1326), { scale: 1.12 }),
    ),
  ],
});
