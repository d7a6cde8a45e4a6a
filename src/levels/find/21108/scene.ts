/*
 * Lays out the pictures of pictures.ts and gives them the node names that the rules in index.ts
 * use. In an entry such as 'guizi2=node_open' the picture comes first and the node name second.
 * Nodes that start inactive, such as `prints` and `flash`, wait for a step of the level to show
 * them.
 */
import {
  actor,
  closeUp,
  findScene,
  lastScene,
  node,
  screenSpot,
  shape,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Some spots have to stay together: both wardrobes at 706, 596, and the lid, find 5 and the prints
 * around 604, 430. The scale 0.74 of `node_man` is also the size to which the closing brings him
 * back from 0.05. `flash` has the highest z, 40, and its 1000 by 780 sheet covers the stage.
 */
export default findScene({
  id: -21108,
  level,
  texts,
  scenery: [
    standing('guizi2=node_open', spot(706, 596), { active: false }),
    actor('man=node_man', spot(706, 582), { active: false, scale: 0.74 }),
    actor('thief', spot(284, 800), { scale: 1.15, z: 1 }),
    actor('duanAn', spot(712, 690), { scale: 0.98, z: 1 }),
    thing('sill', spot(500, 390), { z: 2 }),
    thing('before', spot(706, 616), { z: 4 }),
  ],
  innocent: [
    node('drape', { at: spot(864, 330), size: [110, 420] }),
    standing('guizi=node_close', spot(706, 596)),
    standing('bear', spot(668, 204)),
    standing('cactus', spot(884, 652), { z: 3 }),
    thing('tools', spot(124, 626), { z: 4 }),
  ],
  finds: {
    1: { at: spot(416, 676), z: 4 },
    2: spot(656, 300),
    3: { at: spot(528, 678), z: 3 },
    4: spot(318, 262),
    5: { at: spot(604, 426), hidden: true },
    6: { at: spot(180, 346), z: 3 },
    7: spot(538, 214),
    8: spot(410, 416),
    9: spot(538, 430),
    10: spot(480, 406),
    11: spot(450, 176),
    12: { at: spot(548, 596), hidden: true, z: 1 },
  },
  things: {
    lid: { picture: 'lid', at: spot(604, 430) },
    dust: { picture: 'dust', at: spot(510, 530) },
  },
  front: [
    thing('prints', spot(604, 430), { active: false }),
    shape('flash', { active: false, z: 40 }, (pen) => pen.rect(-500, -390, 1000, 780).fill('#FFF3B8', 0.6)),
  ],
  above: [
    closeUp(
      'node_show',
      sprite('beforeBig=img_before', { active: false }),
      sprite('ticketBig=img_ticket', { active: false }),
      sprite('paperBig=img_papper', { active: false }),
      sprite('phoneBig=img_phone', { active: false }),
    ),
    lastScene(
      'thanks',
      actor('eats', screenSpot(500, 1226), { scale: 1.3 }),
      actor('bows', screenSpot(262, 1440), { scale: 1.55 }),
      actor('thanksBack', screenSpot(738, 1440), { scale: 1.55 }),
      standing('board', screenSpot(500, 1230)),
    ),
  ],
});
