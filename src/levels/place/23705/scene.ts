import { actor, type Place, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import { STAGE } from './staging.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23705,
  level,
  texts,
  places: Object.fromEntries(
    Object.entries(STAGE).map(([id, [x, y]]): [string, Place] => [
      id,
      { at: [x, y, Math.floor(y / 170)], was: `old${id}`, as: `new${id}`, acts: true },
    ]),
  ),
  front: [
    actor('grandpa', spot(432, 700), { scale: 0.74, z: 6 }),
    actor('girl', spot(576, 712), { scale: 0.8, z: 7 }),
    sprite('balloon=balloon', { at: spot(404, 420), z: 8, active: false }),
  ],
});
