import {
  actor,
  lastScene,
  placeScene,
  screenSpot,
  spot,
  staged,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import { STAGE } from './staging.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23922,
  level,
  texts,
  places: staged(STAGE),
  innocent: [
    standing('bench', spot(560, 426), { scale: 0.5 }),
    thing('dog', spot(602, 644), { z: 6 }),
    actor('nuo=xia', spot(490, 736), { scale: 0.8, z: 5 }),
  ],
  above: [
    lastScene(
      'morning',
      actor('guest', screenSpot(488, 940), { scale: 0.6 }),
      actor('late', screenSpot(190, 1110), { scale: 0.6 }),
    ),
  ],
});
