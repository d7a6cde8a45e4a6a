import { actor, node, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Whatever is handed out through a door is for whoever stands there. */
const doors = (
  [
    [279, 235],
    [721, 235],
    [279, 553],
    [721, 553],
  ] as const
).map(([x, y], i) => node(`door${i + 1}`, { at: spot(x, y), size: [230, 300] }));

export default placeScene({
  id: -23165,
  level,
  // Over the middle door: behind the others are faces.
  mark: spot(500, 128),
  texts,
  owners: {
    node_1: { figure: 'old', at: [279, 478], scale: 0.74, wears: [1, 2, 3, 4, 5], bubble: 380 },
    node_2: { figure: 'beard', at: [721, 478], scale: 0.74, wears: [6, 7, 8, 9, 10], bubble: 380 },
    node_3: { figure: 'boxer', at: [279, 796], scale: 0.74, wears: [11, 12, 13, 14], bubble: 380 },
    node_4: { figure: 'girl', at: [721, 788], scale: 0.86, wears: [15, 16, 17, 18], bubble: 380 },
  },
  innocent: [
    sprite('shut=shut', { at: spot(500, 394), z: 3 }),
    sprite('other=other', { at: spot(500, 630), z: 5 }),
    sprite('spider=spider', { at: spot(600, 110), z: 5 }),
  ],
  front: [
    sprite('locker=locker', { at: spot(500, 390), z: 2 }),
    ...doors,
    // What four cards show once there is a magnifying glass.
    ...[5, 10, 14, 16].map((id) => sprite(`clear${id}=clear${id}`, { at: spot(500, 400), active: false })),
    sprite('puddle=puddle', { at: spot(500, 714), ownOrigin: true, z: 6, active: false }),
    actor('courier', spot(500, 716), { scale: 1.3, z: 7, active: false }),
    sprite('drops=drops', { at: spot(500, 716), ownOrigin: true, scale: 1.3, z: 8, active: false }),
  ],
});
