import { actor, bubbleOf, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -19414,
  level,
  texts,
  scenery: [
    sprite('trunkOpen=trunkOpen', { at: spot(830, 640), active: false }),
    sprite('trunk=trunk', { at: spot(830, 640) }),
    actor('ghost', spot(500, 560), { scale: 0.78 }),
    actor('landlady', spot(270, 716), { scale: 0.86 }),
  ],
  finds: {
    1: spot(700, 300),
    2: spot(410, 230),
    3: { at: spot(620, 650), angle: 180 },
    4: spot(596, 480),
    5: { at: spot(420, 650), angle: 180 },
    6: spot(520, 660),
    7: spot(590, 240),
    8: { at: spot(130, 420), hidden: true },
    9: spot(720, 560),
    10: { at: spot(830, 620), hidden: true },
    12: spot(400, 450),
    13: spot(880, 160),
  },
  things: { 15: { picture: 'duster', at: spot(130, 650) }, 16: { picture: 'key', at: spot(720, 690) } },
  front: [
    sprite('dust=film', { at: spot(700, 300), size: [100, 80], opacity: 210 }),
    sprite('dust=dust', { at: spot(130, 420) }),
    bubbleOf('白帕', spot(500, 150), { tail: 0, size: [420, 90] }),
    bubbleOf('方冬梅', spot(262, 330), { name: 'nodeTalk', tail: -20, size: [300, 120] }),
  ],
  last: [sprite('light=light', { at: spot(622, 390) })],
});
