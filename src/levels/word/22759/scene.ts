import { actor, duelScene, lastScene, on, screenSpot, spot, sprite } from '../../../common/word/index.ts';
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
    sprite('sill1=sill1', { at: spot(262, 600), ownOrigin: true }),
    sprite('sill2=sill2', { at: spot(738, 680), ownOrigin: true }),
    sprite('peg=peg', { active: false }),
  ],
  above: [
    lastScene(
      'home',
      actor('farewell', screenSpot(196, 1240), { scale: 1.16 }),
      actor('welcome', screenSpot(846, 1304), { scale: 1.16 }),
      sprite('bridge=bridge', { at: screenSpot(500, 1000), ownOrigin: true }),
      sprite('follows=follows', { at: screenSpot(322, 884) }),
      actor('settled', screenSpot(462, 996)),
      actor('returns', screenSpot(606, 1004)),
      sprite('ledge=ledge', { at: screenSpot(130, 1120), ownOrigin: true }),
      sprite('ledge2=ledge2', { at: screenSpot(870, 1180), ownOrigin: true }),
    ),
  ],
});
