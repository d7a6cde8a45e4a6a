/*
 * Puts the park on stage: the waiting groups stand where STAGE says, the sleeper and his dog start
 * at the near end of the path, and the last scene adds two guests to the finished pyramid.
 */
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

/**
 * The window is an area of 120 by 96 with no picture of its own, laid over the lit window painted
 * in the background, so that the rule for dropping xia there has a target.
 */
export default placeScene({
  id: -23922,
  level,
  texts,
  places: staged(STAGE),
  innocent: [
    thing('window', spot(500, 152), [120, 96]),
    standing('bench', spot(548, 400), { scale: 0.46 }),
    thing('dog', spot(590, 668), { z: 6, scale: 0.84 }),
    actor('nuo=xia', spot(490, 736), { scale: 0.74, z: 5 }),
  ],
  above: [
    lastScene(
      'morning',
      actor('guest', screenSpot(488, 940), { scale: 0.6 }),
      actor('late', screenSpot(190, 1110), { scale: 0.6 }),
    ),
  ],
});
