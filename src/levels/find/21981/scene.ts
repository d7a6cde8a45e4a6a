import { actor, closeUp, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import { SEAT } from './seat.ts';
import texts from './texts.ts';

/** The landlady, who counts. */
const SHE = spot(500, 730);
const tiny = (x: number, y: number, hidden = false) => ({ at: spot(x, y), tiny: true, hidden });

export default findScene({
  id: -21981,
  level,
  texts,
  scenery: [
    sprite('bed=bed', { at: spot(330, 470) }),
    actor('sitter', SEAT, { scale: 0.62, active: false }),
    actor('landlady', SHE, { scale: 0.62 }),
  ],
  finds: {
    1: tiny(590, 590),
    2: tiny(745, 400),
    3: tiny(795, 596),
    4: tiny(260, 560, true),
    5: tiny(770, 170),
    6: tiny(436, 628),
    7: { at: spot(670, 676), size: [90, 80], painted: true },
    8: { at: spot(690, 590), size: [80, 80], painted: true },
    9: tiny(400, 150),
    10: tiny(560, 470),
    11: tiny(420, 570, true),
    12: tiny(612, 170),
  },
  things: { '104_touchShowNode': { picture: 'zhongLi', at: spot(244, 700), ownOrigin: true, scale: 0.62 } },
  lens: {
    at: spot(330, 250),
    shows: [
      sprite('bed=bedSeen', { at: spot(330, 470) }),
      sprite('sitterSeen=sitterSeen', { at: SEAT, ownOrigin: true, scale: 0.62, active: false }),
      sprite('landladySeen=landladySeen', { at: SHE, ownOrigin: true, scale: 0.62 }),
    ],
  },
  above: [
    closeUp('bookNode', sprite('bookBig=bookBig'), sprite('slip=slip', { at: [90, 20] })),
    closeUp('phoneNode', sprite('phoneBig=phoneBig'), node('alarms', { size: [300, 480] })),
  ],
});
