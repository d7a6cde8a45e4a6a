import { actor, duelScene, lastScene, on, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22759,
  level,
  texts,
  // Two windows at two heights: hers is the upper one.
  people: { nv1: { at: spot(290, 690) }, nv2: { at: spot(712, 776) } },
  front: [
    sprite('sock=sock1', { at: spot(246, 366), scale: 0.86, active: false }),
    sprite('scarf=sock2', { at: on('nv1', 'neck'), active: false }),
    standing('sill1', spot(262, 600)),
    standing('sill2', spot(738, 680)),
    sprite('peg=peg', { active: false }),
  ],
  above: [
    lastScene(
      'home',
      actor('farewell', screenSpot(228, 1240), { scale: 1.16 }),
      actor('welcome', screenSpot(774, 1304), { scale: 1.16 }),
      standing('bridge', screenSpot(500, 1000)),
      standing('follows', screenSpot(500, 560)),
      actor('settled', screenSpot(424, 996)),
      actor('returns', screenSpot(566, 1004)),
      standing('ledge', screenSpot(160, 1130)),
      standing('ledge2', screenSpot(840, 1190)),
    ),
  ],
});
