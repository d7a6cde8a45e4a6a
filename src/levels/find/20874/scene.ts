import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Middle of a drawer; things stand in it a little higher. */
const drawer = (column: number, row: number, up = 22) => spot(230 + column * 140, 138 + row * 110 - up);

export default findScene({
  id: -20874,
  level,
  texts,
  scenery: [sprite('peek=peek', { at: spot(510, 126), scale: 0.46, active: false })],
  innocent: [
    sprite('umbrella=umbrella', { at: drawer(4, 0) }),
    sprite('cup=cup', { at: drawer(1, 2) }),
    sprite('glove=glove', { at: drawer(2, 3) }),
    actor('finder', spot(262, 704), { scale: 0.74, z: 3 }),
  ],
  finds: {
    1: drawer(1, 1),
    2: drawer(0, 0),
    3: drawer(3, 1),
    4: drawer(1, 0),
    5: { at: drawer(0, 2), hidden: true },
    6: drawer(0, 1),
    7: drawer(4, 1),
    8: drawer(1, 3),
    9: { at: drawer(0, 3), hidden: true },
    10: drawer(3, 0, 34),
    11: drawer(2, 2),
    12: { at: spot(510, 190), size: [120, 150], painted: true },
  },
  things: {
    baoguo1: { picture: 'closed2', at: drawer(0, 2, 0) },
    baoguo2: { picture: 'closed1', at: drawer(0, 3, 0) },
  },
  front: [
    sprite('fronts=fronts', { at: spot(500, 390) }),
    sprite('shoes=shoes', { at: spot(510, 186), ownOrigin: true }),
    sprite('ladder=ladder', { at: spot(800, 730), ownOrigin: true }),
    actor('keeper', spot(742, 700), { scale: 0.66 }),
  ],
  last: [
    sprite('drawer=drawer', { at: spot(460, 330), ownOrigin: true }),
    actor('found', spot(486, 330), { by: 'lap' }),
    sprite('tall=tall', { at: spot(742, 764), ownOrigin: true }),
    actor('duster', spot(706, 470), { scale: 0.86 }),
    actor('honest', spot(290, 738), { scale: 1 }),
    sprite('pennant=pennant', { at: spot(290, 566), ownOrigin: true }),
  ],
});
