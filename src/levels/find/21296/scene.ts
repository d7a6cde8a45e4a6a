/*
 * Sets out a search picture around a door and exports it as one scene. Things that are no find
 * stand in `innocent`, the twelve finds are keyed by number, and `things` holds the sash and the
 * phone, which the solution swipes and drags. The level's rules and texts come from the
 * neighbouring modules and are passed through unchanged.
 */
import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The foot of the door. */
const DOOR = spot(500, 640);

/**
 * men1 and men2 share DOOR, and men2 starts inactive, so one group stands there at first. Finds 6
 * and 12 start hidden. Find 6 is touched 44 above its drawn place: y 344 against 388.
 */
export default findScene({
  id: -21296,
  level,
  texts,
  scenery: [
    sprite('fanlight=fanlight', { at: DOOR, ownOrigin: true }),
    sprite('shadow=shadow', { at: spot(536, 128), ownOrigin: true }),
    sprite('men2=men2', { at: DOOR, ownOrigin: true, active: false }),
    sprite('men1=men1', { at: DOOR, ownOrigin: true }),
  ],
  innocent: [
    sprite('bell=bell', { at: spot(706, 330) }),
    sprite('belly=belly', { at: spot(226, 652), z: 4 }),
    actor('landlady', spot(862, 640)),
    sprite('mat=mat', { at: spot(512, 676) }),
    actor('cat', spot(734, 706), { scale: 0.9 }),
  ],
  finds: {
    1: spot(500, 272),
    2: spot(584, 638),
    3: spot(446, 384),
    4: spot(752, 272),
    5: spot(744, 130),
    6: { at: spot(48, 388), touch: spot(46, 344), size: [84, 90], hidden: true },
    7: spot(256, 140),
    8: spot(110, 150),
    9: spot(512, 556),
    10: spot(386, 660),
    11: spot(590, 452),
    12: { at: spot(514, 320), hidden: true },
  },
  things: {
    sash: { picture: 'sash', at: spot(46, 289) },
    phone: { picture: 'phone', at: spot(212, 530), angle: 12 },
  },
  front: [
    sprite('neighbour=neighbour', { at: spot(884, 634), ownOrigin: true }),
    actor('chengNuo', spot(272, 704), { scale: 1.08 }),
    sprite('pouch=pouch', { at: spot(210, 590), ownOrigin: true, z: 4 }),
  ],
  last: [
    actor('awake', spot(694, 716), { scale: 0.95 }),
    actor('dressed', spot(286, 716), { scale: 1.08 }),
    sprite('scarf=scarf', { at: spot(312, 452), ownOrigin: true }),
    actor('secretary', spot(514, 526), { scale: 1.04, angle: -12 }),
  ],
});
