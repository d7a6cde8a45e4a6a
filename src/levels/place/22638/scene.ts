import { actor, type Place, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** All parts of the bike are drawn from one point; chalk on the wall shows where each belongs. */
const on = (...ids: readonly number[]) =>
  Object.fromEntries(
    ids.map((id, i): [number, Place] => [id, { at: [520, 640, 2 + i], as: `part${id}`, was: `chalk${id}` }]),
  );

export default placeScene({
  id: -22638,
  level,
  texts,
  places: on(45, 44, 48, 37, 46, 43, 41, 39, 40, 47, 36, 42, 38),
  owners: { ye: { figure: 'grandpa', at: [236, 690, 14], scale: 0.76, wears: [50], side: [0, 320] } },
  front: [
    actor('grandma=nai', spot(786, 690), { scale: 0.74, z: 1 }),
    sprite('call=phoneNode', { at: spot(360, 664), z: 15 }),
    actor('riding=role2', spot(500, 680), { z: 16, active: false }),
    actor('police=role4', spot(790, 690), { scale: 0.78, z: 15, active: false }),
    actor('cat', spot(786, 696), { z: 17 }),
  ],
});
