/*
 * Sets the drawings of the cold store on a tall screen and hands them to findScene together with
 * the level and the texts. A name such as 'door=img_1' gives the picture first and then the node
 * that shows it. Things that belong together share a spot: eyes and fury stand where the ice
 * stands, and find 7 lies where the coat hangs. Hidden finds wait behind a cover, such as 1 and 4
 * behind the curtain and 3 under `cover`.
 */
import { actor, findScene, node, on, spot, sprite, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The two doors are one picture, mirrored by the side -1. Each is 68 wide, so centres at 198 and
 * 266 cover 164 to 232 and 232 to 300 and meet in the middle of the crate. The areas 14 and 15
 * have the size of a closed door and must move with them. Finds marked as painted are already
 * visible in another picture, such as the mop in the caveman's hand.
 */
export default findScene({
  id: -21268,
  tall: true,
  level,
  texts,
  scenery: [
    actor('keeper', spot(232, 592), { scale: 0.84 }),
    standing('crates=cabinet', spot(232, 556)),
    ...[
      { name: 'node_1', area: '14', side: 1, x: 198 },
      { name: 'node_2', area: '15', side: -1, x: 266 },
    ].flatMap(({ name, area, side, x }) => [
      node(
        name,
        { at: spot(x, 492), scale: [side, 1] },
        sprite('door=img_1'),
        sprite('openDoor=img_2', { active: false }),
      ),
      node(area, { at: spot(x, 492), size: [68, 104] }),
    ]),
  ],
  innocent: [
    standing('ice', spot(676, 620)),
    thing('rock', spot(446, 640)),
    thing('campfire', spot(772, 644), { z: 2 }),
  ],
  finds: {
    1: { at: spot(914, 500), hidden: true },
    2: { at: spot(60, 560), z: 2 },
    3: { at: spot(98, 656), hidden: true, z: 2 },
    4: { at: spot(910, 620), hidden: true },
    5: { at: spot(588, 640), z: 2 },
    6: { at: on('caveman', 'mouth'), size: [110, 70], painted: true },
    7: { at: spot(306, 178), size: [110, 110], painted: true, mark: { at: spot(232, 410), size: [150, 150] } },
    8: { at: on('caveman', 'lap'), size: [130, 120], painted: true },
    9: spot(80, 250),
    10: { at: spot(328, 470), size: [64, 420], painted: true },
    11: { at: spot(232, 496), hidden: true },
    12: { at: spot(452, 266), hidden: true },
  },
  things: {
    101: { picture: 'hammerTool', at: spot(510, 690) },
    bone: { picture: 'bone', at: spot(346, 690) },
    axe: { picture: 'axe', at: spot(566, 540) },
    coat: { picture: '7', at: spot(306, 178), scale: 0.74 },
  },
  front: [
    sprite('eyes=eyes', { at: spot(676, 620), ownOrigin: true, active: false }),
    sprite('fury=fury', { at: spot(676, 620), ownOrigin: true, active: false }),
    actor('caveman', spot(452, 586), { by: 'lap', scale: 1.12 }),
    node('13', { at: spot(930, 390), size: [170, 340] }, sprite('curtain=img_13', { ownOrigin: true })),
    sprite('cover=node_3', { at: spot(98, 656), z: 3 }),
    node('16', { at: spot(98, 656), size: [150, 150] }),
    actor('hammer=sk_chuizi', spot(530, 330), { active: false }),
  ],
  last: [
    actor('wife', spot(640, 660), { scale: 1.3 }),
    standing('thawed', spot(640, 660), { scale: 1.15 }),
    thing('dinner', spot(640, 712)),
    actor('husband', spot(390, 704), { scale: 1.08 }),
  ],
});
