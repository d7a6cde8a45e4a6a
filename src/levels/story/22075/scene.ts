import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22075,
  level,
  texts,
  scenery: [
    actor('grandma', spot(690, 500), { scale: 0.72 }),
    sprite('dresser=dresser', { at: spot(690, 514), ownOrigin: true }),
    sprite('coat=coat', { at: spot(330, 200) }),
  ],
  finds: {
    1: spot(520, 170),
    2: { at: spot(880, 284), hidden: true },
    3: { at: spot(868, 450), hidden: true },
    4: { at: spot(356, 244), hidden: true },
    5: spot(330, 660),
    6: spot(950, 500),
    7: { at: spot(658, 508), painted: true, size: [76, 76] },
    8: { at: spot(130, 400), hidden: true },
    9: { at: spot(566, 532), painted: true, size: [76, 70] },
    10: { at: spot(446, 484), painted: true, size: [100, 90] },
  },
  taps: [],
  front: [actor('grandpa', spot(450, 716), { scale: 0.84 }), actor('girl', spot(610, 716), { scale: 0.84 })],
  things: {
    '102_touchShowNode': { picture: 'chest', at: spot(880, 284) },
    '103_touchShowNode': { picture: 'shut', at: spot(880, 424) },
    '104_touchShowNode': { picture: 'pocket', at: spot(356, 254) },
    '108_touchShowNode': { picture: 'door', at: spot(130, 368) },
  },
});
