import { actor, node, type Place, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** All parts of the hut share one place. */
const on = (...ids: readonly number[]) =>
  Object.fromEntries(ids.map((id, i): [number, Place] => [id, { at: [560, 640, 2 + i], as: `part${id}` }]));

export default placeScene({
  id: -22958,
  level,
  texts,
  places: on(1, 21, 22, 23, 28, 24, 25, 32, 33, 26, 34, 36, 37, 38),
  scenery: [
    node('site', { at: spot(560, 460), size: [540, 560] }),
    actor('man', spot(236, 690), { scale: 0.8, z: 20 }),
  ],
  front: [
    actor('digging=shovel', spot(560, 640), { z: 24, active: false }),
    actor('picking=pickaxe', spot(560, 640), { z: 24, active: false }),
    actor('chiselling=pestal', spot(560, 640), { z: 24, active: false }),
    actor('nailing=nail', spot(560, 520), { z: 24, active: false }),
    actor('woman', spot(800, 690), { scale: 0.8, z: 22, active: false }),
    sprite('hand=bush', { at: spot(820, 640), z: 23, active: false }),
    sprite('snipped=snipped', { at: spot(560, 640), ownOrigin: true, z: 15, active: false }),
    sprite('ruin=ruin', { at: spot(560, 640), ownOrigin: true, z: 25, active: false }),
  ],
});
