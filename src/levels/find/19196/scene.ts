/*
 * Lays out the stopped lift together with the rescue that comes later. The fire crew, shaft, slab,
 * jambs and hands are in place from the start but inactive, and the rules in index.ts show them by
 * the name after the equals sign once the doors are hidden. The order in the lists is the depth:
 * the bodies stand between shaft and slab, and the hands come after both. Pictures with an origin
 * of their own share spots, so one can replace another.
 */
import { actor, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The foot of the doors. */
const DOOR = spot(490, 574);
/**
 * Picture and name are the same here, so index.ts can hide or show the sprite by the picture's
 * name. The common foot and origin keep doors, shaft, slab and jambs in line; only the doors begin
 * active.
 */
const atDoor = (picture: string, active = true) =>
  sprite(`${picture}=${picture}`, { at: DOOR, ownOrigin: true, active });

/**
 * Several places depend on each other. Curtain, tied curtain and pole share 490, 188. The onion
 * and the socks lie exactly on finds 6 and 3. Finds 3 and 4 sit on the panel, so they and the
 * nodes for open, buttons and close must move with it. The helper nodes begin inactive and appear
 * with the crew they cover.
 */
export default findScene({
  id: -19196,
  level,
  texts,
  scenery: [
    atDoor('doors'),
    atDoor('shaft', false),
    sprite('lying=lying1', { at: spot(424, 344), active: false }),
    sprite('lying=lying2', { at: spot(558, 344), active: false }),
    actor('fire1', spot(424, 508), { scale: 0.58, active: false }),
    actor('fire2', spot(558, 508), { scale: 0.58, active: false }),
    atDoor('slab', false),
    atDoor('jambs', false),
    sprite('reaching=reach1', { at: spot(474, 484), ownOrigin: true, active: false }),
    sprite('reaching=reach2', { at: spot(510, 478), ownOrigin: true, active: false }),
    sprite('reaching=reach3', { at: spot(606, 480), ownOrigin: true, active: false }),
    sprite('served=served', { at: spot(510, 478), ownOrigin: true, active: false }),
    sprite('tied=tied', { at: spot(490, 188), ownOrigin: true, active: false }),
    sprite('pole=pole', { at: spot(490, 188), ownOrigin: true }),
    sprite('panel=panel', { at: spot(792, 418), ownOrigin: true }),
    sprite('lamps=lamps', { at: spot(792, 418), ownOrigin: true, active: false }),
  ],
  innocent: [
    node('open', { at: spot(771, 499), size: [40, 44] }),
    sprite('limit=limit', { at: spot(790, 264) }),
    // Half of it is seen on either side: there is more to see.
    sprite('extinguisher=extinguisher', { at: spot(852, 606) }),
    sprite('bag=bag', { at: spot(150, 676), z: 3 }),
    actor('landlady', spot(682, 690), { scale: 0.84, z: 2 }),
  ],
  finds: {
    1: { at: spot(490, 300), size: [380, 270], hidden: true, painted: true },
    2: spot(356, 128),
    3: { at: spot(774, 414), size: [80, 90], hidden: true, painted: true },
    4: { at: spot(813, 499), size: [70, 70], hidden: true, painted: true },
    5: spot(222, 250),
    6: { at: spot(226, 462), size: [130, 140], hidden: true, painted: true },
    7: { at: spot(480, 590), touch: spot(480, 590), size: [150, 70] },
    8: spot(930, 400),
    9: spot(490, 134),
    10: { at: spot(490, 686), touch: spot(500, 680), size: [240, 84], z: 2 },
    11: spot(96, 560),
    12: { at: spot(490, 290), hidden: true },
  },
  things: {
    lian: { picture: 'drawn', at: spot(490, 188), ownOrigin: true },
    onion: { picture: '6', at: spot(226, 462) },
    socks: { picture: '3', at: spot(774, 414) },
  },
  front: [
    // It steams before one's eyes.
    node('pot', { at: spot(494, 630), size: [200, 150] }),
    actor('cat', spot(96, 560), { scale: 0.6 }),
    actor('zhongLi', spot(336, 710), { scale: 0.8 }),
    actor('rider', spot(610, 710), { scale: 0.8, z: 2 }),
    actor('boss', spot(394, 764), { scale: 0.7, z: 4 }),
    // Their heads and hands.
    node('helper1', { at: spot(410, 400), size: [150, 240], active: false }),
    node('helper2', { at: spot(566, 400), size: [150, 240], active: false }),
    node('buttons', { at: spot(840, 385), size: [76, 92] }),
    node('close', { at: spot(816, 499), size: [48, 60] }),
  ],
  last: [
    sprite('dried=dried', { at: spot(370, 482), ownOrigin: true }),
    sprite('pressed=pressed', { at: spot(812, 494), ownOrigin: true }),
  ],
});
