import { actor, placeScene, spot, sprite, staged } from '../../../common/place/index.ts';
import level from './index.ts';
import { STAGE } from './staging.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23922,
  level,
  texts,
  places: staged(STAGE),
  front: [
    actor('nuo=xia', spot(486, 716), { scale: 0.82, z: 5 }),
    sprite('bed=bed', { at: spot(500, 390), z: 8, active: false }),
  ],
});
