/*
 * Lays out the cupboard: pictures are put at spots and given the names by which moves reach them,
 * and a last screen is set above it all. The lens shows a second painting of the same room,
 * `look`, with a few sprites over it, so both have to keep the same coordinates. Covers lie on or
 * near what they hide, and carried things wait at their own spots until they are moved.
 */
import { actor, findScene, lastScene, node, screenSpot, spot, sprite, standing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Spots of plain sprites are their middles, while `ownOrigin` keeps the origin of the drawing. The
 * table stands at 690 in `look` and is put at 622 here, as half its height of 138 is 69. Finds
 * marked `painted` are given a size: 7 is an area of 96 by 104 around the mop's head, and the mop
 * itself is scenery.
 */
export default findScene({
  id: -22017,
  tall: true,
  level,
  texts,
  lens: {
    at: spot(400, 288),
    zoom: 1.6,
    bg: 'look',
    shows: [
      sprite('charged=charged', { at: spot(608, 168) }),
      sprite('hollow=hollow', { at: spot(385, 580) }),
      sprite('5=hidesBag', { at: spot(195, 560) }),
      sprite('bitten=bitten', { at: spot(300, 676) }),
    ],
  },
  scenery: [
    actor('yanLi=role2', spot(400, 549), { scale: 1.22 }),
    sprite('halfDoor=halfDoor', { at: spot(400, 505), ownOrigin: true }),
    sprite('7=mop', { at: spot(748, 482), scale: 0.68 }),
    sprite('window=window', { at: spot(745, 236) }),
    sprite('contract=contract', { at: spot(400, 486) }),
    actor('landlady=role1', spot(222, 566), { scale: 0.62 }),
    sprite('wedge=wedge', { at: spot(818, 694), active: false }),
    sprite('tuesday=tuesday', { at: spot(385, 610), z: 2, active: false }),
    sprite('bowls=bowls', { at: spot(400, 376), active: false }),
  ],
  innocent: [sprite('cat=cat', { at: spot(745, 244) }), node('boarder', { at: spot(535, 630), size: [110, 170] })],
  finds: {
    7: { at: spot(748, 416), size: [96, 104], painted: true },
    1: spot(290, 600),
    10: spot(385, 576),
    4: { at: spot(745, 236), hidden: true, painted: true, size: [150, 110] },
    5: { at: spot(572, 640), hidden: true, size: [64, 70], angle: -12 },
    9: { at: spot(876, 690), hidden: true, painted: true, size: [110, 60] },
    3: spot(608, 176),
    8: spot(612, 404),
    2: spot(765, 528),
    6: { at: spot(680, 525), tiny: true },
    11: { at: spot(400, 526), tiny: true },
    12: { at: spot(925, 500), tiny: true },
  },
  things: {
    socks: { picture: '4', at: spot(745, 236) },
    bag: { picture: '5', at: spot(195, 560) },
    quilt: { picture: 'quilt', at: spot(204, 574) },
    lid: { picture: 'lid', at: spot(680, 468) },
    battery: { picture: 'battery', at: spot(640, 600), active: false },
    biscuit: { picture: 'biscuit', at: spot(300, 676) },
    homework: { picture: '9', at: spot(816, 690) },
    table: { picture: 'table', at: spot(745, 622) },
    brooms: { picture: 'brooms', at: spot(925, 560) },
  },
  front: [sprite('glass=glass', { at: spot(680, 518) }), actor('chengGuo', spot(538, 730), { scale: 0.93 })],
  above: [
    lastScene(
      'dinner',
      actor('guest', screenSpot(220, 1050), { scale: 1.12 }),
      standing('mate', screenSpot(196, 1370), { scale: 1.1 }),
      actor('tenant', screenSpot(806, 1330), { scale: 1.62 }),
      actor('visitor', screenSpot(396, 1408), { scale: 2 }),
      standing('board', screenSpot(500, 1130)),
    ),
  ],
});
