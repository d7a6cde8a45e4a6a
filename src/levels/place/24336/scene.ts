import { placeScene, spot, sprite, staged } from '../../../common/place/index.ts';
import level from './index.ts';
import { STAGE } from './staging.ts';
import texts from './texts.ts';

export default placeScene({
  id: -24336,
  level,
  texts,
  places: staged(STAGE),
  front: [sprite('lights=lights', { at: spot(500, 112), z: 5, active: false })],
});
