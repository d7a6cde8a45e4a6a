import { actor, placeScene, spot, sprite, staged, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import { STAGE } from './staging.ts';
import texts from './texts.ts';

export default placeScene({
  id: -24336,
  level,
  texts,
  places: staged(STAGE),
  scenery: [thing('lights', spot(500, 62), { active: false })],
  innocent: [
    standing('horn', spot(178, 318)),
    standing('cat', spot(500, 448), { scale: 0.8, z: 2 }),
    actor('sleepless', spot(500, 800), { scale: 0.8, z: 8 }),
  ],
  front: [
    sprite('night=night', { at: spot(0, 0), ownOrigin: true, z: 7, active: false }),
    actor('thirteenth', spot(492, 772), { scale: 1.12, z: 8, active: false }),
  ],
});
