/*
 * Lays out a grid of drawers in which lost things wait, and two queues of owners in front of it.
 * The ids of LOST tie it together: each one gives a thing its picture and, through IN, one place
 * shared by the picture and the find. The order in QUEUES decides who stands first on either side.
 */
import {
  actor,
  findScene,
  lastScene,
  screenSpot,
  spot,
  sprite,
  standing,
  type XY,
} from '../../../common/find/index.ts';
import level from './index.ts';
import { LOST, QUEUES } from './queues.ts';
import texts from './texts.ts';

/** Middle of a drawer; things stand in it a little higher. */
const drawer = (column: number, row: number, up = 32) => spot(75 + column * 170, 146 + row * 138 - up);
/** Where each thing waits for its owner. */
const IN: Readonly<Record<string, XY>> = {
  1: drawer(1, 2),
  2: drawer(1, 0),
  3: drawer(5, 1),
  4: drawer(0, 0),
  5: drawer(0, 2),
  6: drawer(1, 1),
  7: drawer(5, 0),
  8: drawer(4, 2),
  9: drawer(4, 1),
  10: drawer(4, 0),
  11: drawer(2, 2),
};

/**
 * Everyone in a queue stands on the same spot, 336 on the left and 702 on the right, so only the
 * first may start active. The one who floats is drawn 52 higher: 652 + 10 = 662 on the right,
 * where the others stand at 714. The diary and the cap start inactive because baoguo1 and baoguo2
 * lie in their drawers: drawer(4, 1) gives 755, 252 for the cap, and with up at 0 the bundle lies
 * at 755, 284. An id added to LOST needs a place in IN too, or it lands at 0, 0.
 */
export default findScene({
  id: -20874,
  level,
  texts,
  scenery: [
    standing('eyes', spot(500, 184), { scale: 1.5 }),
    sprite('peek=peek', { at: spot(500, 176), scale: 0.8, active: false }),
  ],
  innocent: [
    sprite('umbrella=umbrella', { at: spot(606, 398) }),
    sprite('cup=cup', { at: drawer(0, 1) }),
    sprite('glove=glove', { at: drawer(5, 2) }),
    actor('finder', spot(500, 690), { scale: 0.7, z: 3 }),
    ...QUEUES.flatMap((queue, side) =>
      queue.map((who, i) =>
        actor(who, spot(side ? 702 : 336, (who === 'floats' ? 652 : 704) + side * 10), {
          scale: 0.72,
          z: 3,
          active: i === 0,
        }),
      ),
    ),
  ],
  finds: {
    ...Object.fromEntries(
      Object.keys(LOST).map((id) => [id, { at: IN[id] ?? spot(0, 0), size: [110, 90], painted: true }]),
    ),
    12: { at: spot(500, 250), size: [200, 260], painted: true },
  },
  things: {
    ...Object.fromEntries(
      Object.entries(LOST).map(([id, [thing]]) => [
        thing,
        { picture: id, at: IN[id] ?? spot(0, 0), active: !['diary', 'cap'].includes(thing) },
      ]),
    ),
    baoguo1: { picture: 'closed2', at: drawer(0, 2, 0) },
    baoguo2: { picture: 'closed1', at: drawer(4, 1, 0) },
  },
  front: [
    sprite('fronts=fronts', { at: spot(500, 390) }),
    standing('shoes', spot(500, 306)),
    actor('keeper', spot(900, 698), { scale: 0.58 }),
  ],
  above: [
    lastScene(
      'office',
      standing('drawer', screenSpot(446, 960), { scale: 1.36 }),
      actor('found', screenSpot(446, 960), { by: 'lap', scale: 1.3 }),
      standing('number', screenSpot(446, 862), { scale: 1.2 }),
      standing('tall', screenSpot(782, 1400), { scale: 1.66 }),
      actor('duster', screenSpot(760, 1070), { scale: 1.1 }),
      actor('honest', screenSpot(262, 1330), { scale: 1.06 }),
      standing('pennant', screenSpot(262, 1144), { scale: 0.96 }),
    ),
  ],
});
