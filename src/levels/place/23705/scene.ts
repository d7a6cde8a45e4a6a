import { actor, placeScene, spot, sprite, staged } from '../../../common/place/index.ts';
import level from './index.ts';
import { STAGE } from './staging.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23705,
  level,
  texts,
  places: staged(STAGE),
  front: [
    actor('grandpa', spot(432, 700), { scale: 0.74, z: 6 }),
    actor('girl', spot(576, 712), { scale: 0.8, z: 7 }),
    sprite('balloon=balloon', { at: spot(404, 420), z: 8, active: false }),
  ],
});
