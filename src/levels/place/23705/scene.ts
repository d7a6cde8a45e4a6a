import { actor, lastScene, placeScene, screenSpot, spot, staged, standing } from '../../../common/place/index.ts';
import level from './index.ts';
import { STAGE } from './staging.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23705,
  level,
  texts,
  places: staged(STAGE),
  scenery: [standing('bench', spot(500, 566), { z: 3 })],
  innocent: [
    actor('grandpa', spot(488, 500), { scale: 0.84, by: 'lap', z: 3 }),
    standing('balloon', spot(590, 570), { z: 3 }),
    standing('mitten', spot(500, 790), { z: 9 }),
  ],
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
