import { type Place, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import { STAGE } from './staging.ts';
import texts from './texts.ts';

export default placeScene({
  id: -24336,
  level,
  texts,
  places: Object.fromEntries(
    Object.entries(STAGE).map(([id, [x, y]]): [string, Place] => [
      id,
      { at: [x, y, Math.floor(y / 170)], was: `old${id}`, as: `new${id}`, acts: true },
    ]),
  ),
  front: [sprite('lights=lights', { at: spot(500, 112), z: 5, active: false })],
});
