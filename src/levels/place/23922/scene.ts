import { actor, type Place, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import { STAGE } from './staging.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23922,
  level,
  texts,
  places: Object.fromEntries(
    Object.entries(STAGE).map(([id, [x, y]]): [string, Place] => [
      id,
      { at: [x, y, Math.floor(y / 170)], was: `old${id}`, as: `new${id}`, acts: true },
    ]),
  ),
  front: [
    actor('nuo=xia', spot(486, 716), { scale: 0.82, z: 5 }),
    sprite('bed=bed', { at: spot(500, 390), z: 8, active: false }),
  ],
});
