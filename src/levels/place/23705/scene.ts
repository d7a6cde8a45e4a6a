import { actor, lastScene, placeScene, screenSpot, spot, staged, standing } from '../../../common/place/index.ts';
import level, { GIFTS } from './index.ts';
import { STAGE } from './staging.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23705,
  level,
  texts,
  places: staged(STAGE),
  scenery: [standing('bench', spot(500, 606), { z: 3, scale: 0.74 })],
  innocent: [
    actor('grandpa', spot(490, 550), { scale: 0.62, by: 'lap', z: 3 }),
    standing('balloon', spot(578, 612), { z: 3, scale: 0.84 }),
    standing('mitten', spot(500, 800), { z: 9, scale: 0.8 }),
  ],
  front: GIFTS.map((id) => standing(`gift${id}`, spot(490, 550), { scale: 0.62, z: 3, active: false })),
  above: [
    lastScene(
      'sky',
      standing('empty', screenSpot(470, 1210)),
      actor('baker', screenSpot(212, 1230), { scale: 1 }),
      actor('barber', screenSpot(792, 1210), { scale: 0.96 }),
      standing('flight', screenSpot(476, 950)),
      actor('sleeper', screenSpot(476, 950), { scale: 1.2 }),
      standing('lace', screenSpot(476, 950)),
      standing('hold', screenSpot(630, 1370)),
    ),
  ],
});
