import { actor, closeUp, findScene, shape, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21108,
  level,
  texts,
  scenery: [
    sprite('guizi=node_close', { at: spot(100, 420) }),
    sprite('guizi2=node_open', { at: spot(100, 420), active: false }),
    actor('man=node_man', spot(110, 560), { active: false, scale: 0.74 }),
    actor('duanAn', spot(430, 716), { scale: 0.84 }),
    actor('thief', spot(610, 716), { scale: 0.82 }),
  ],
  finds: {
    1: spot(330, 664),
    2: spot(690, 350),
    3: spot(360, 452),
    4: spot(820, 660),
    5: spot(530, 366),
    6: spot(420, 150),
    7: spot(570, 170),
    8: spot(712, 548),
    9: spot(880, 560),
    10: spot(766, 402),
    11: spot(736, 140),
    12: { at: spot(250, 680), hidden: true },
  },
  front: [shape('flash', { active: false, z: 40 }, (pen) => pen.rect(-500, -390, 1000, 780).fill('#FFF3B8', 0.6))],
  above: [
    closeUp(
      'node_show',
      sprite('ticketBig=img_ticket', { active: false }),
      sprite('paperBig=img_papper', { active: false }),
      sprite('phoneBig=img_phone', { active: false }),
    ),
  ],
});
