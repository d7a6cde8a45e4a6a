import { actor, node, type Place, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** All parts of the house share one place, outside and then inside. */
const on = (ids: readonly number[], z: number) =>
  Object.fromEntries(ids.map((id, i): [number, Place] => [id, { at: [500, 600, z + i], as: `part${id}` }]));

export default placeScene({
  id: -22637,
  level,
  texts,
  places: {
    ...on([54, 39, 41, 38, 40, 31, 48, 42, 49, 44, 50], 1),
    ...on([37, 43, 45, 47, 56, 36, 34, 33, 46, 35, 32], 31),
  },
  scenery: [
    node('site', { at: spot(500, 420), size: [640, 600] }),
    actor('he', spot(208, 690), { scale: 0.66, z: 14 }),
    actor('rooster', spot(800, 690), { z: 14 }),
  ],
  front: [
    sprite('door=doorNode', { at: spot(500, 600), ownOrigin: true, z: 20, active: false }),
    sprite('doorAjar=ajar', { at: spot(500, 600), ownOrigin: true, z: 20, active: false }),
    actor('pointer=arrow', spot(500, 476), { z: 21, active: false }),
    sprite('inside=page1', { at: spot(500, 390), z: 30, active: false }),
    actor('digger=excavator', spot(500, 640), { z: 50, active: false }),
    actor('wire=wires', spot(500, 480), { z: 50, active: false }),
    actor('brushing=brush', spot(500, 480), { z: 50, active: false }),
    actor('bang=banger', spot(500, 520), { z: 50, active: false }),
    actor('drill=electricDrill', spot(500, 430), { z: 50, active: false }),
    actor('singer', spot(650, 700), { scale: 0.86, z: 49, active: false }),
    node(
      'page2',
      { z: 52, active: false },
      sprite('outside=end', { at: spot(500, 390) }),
      actor('house2', spot(500, 640)),
      sprite('queue=line', { at: spot(500, 690), ownOrigin: true }),
    ),
    sprite('ruin=ruin', { at: spot(500, 600), ownOrigin: true, z: 60, active: false }),
  ],
});
