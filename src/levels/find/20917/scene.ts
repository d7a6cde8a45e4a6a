import { actor, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20917,
  level,
  texts,
  scenery: [
    sprite('11=thing11', { at: spot(440, 440), active: false }),
    sprite('sofa=101_touchShowNode', { at: spot(340, 460) }),

    actor('yanLi', spot(300, 716), { scale: 0.82 }),
    actor('dog', spot(450, 706)),
    actor('cat', spot(610, 702)),
  ],
  finds: {
    1: spot(540, 650),
    2: spot(112, 300),
    3: spot(757, 346),
    4: spot(120, 640),
    5: spot(830, 660),
    6: spot(386, 220),
    7: spot(690, 640),
    8: spot(800, 560),
    9: spot(586, 520),
    10: spot(900, 190),
    11: { at: spot(440, 430), size: [170, 190], painted: true },
    12: spot(560, 190),
  },
  // Dog and cat are both seen, and the cat beside the mark of the win.
  last: [node('pair', { at: spot(660, 610), size: [480, 240] }), sprite('hearts=hearts', { at: spot(540, 520) })],
});
