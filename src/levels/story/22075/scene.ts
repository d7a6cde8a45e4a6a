import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22075,
  level,
  texts,
  scenery: [sprite('coat=coat', { at: spot(300, 196) })],
  finds: {
    1: spot(520, 170),
    2: { at: spot(880, 284), hidden: true },
    3: { at: spot(868, 450), hidden: true },
    4: { at: spot(326, 240), hidden: true },
    5: { at: spot(508, 510), painted: true, size: [66, 90] },
    6: spot(950, 500),
    7: { at: spot(764, 508), painted: true, size: [76, 76] },
    8: { at: spot(130, 400), hidden: true },
    9: { at: spot(672, 532), painted: true, size: [76, 70] },
    10: { at: spot(586, 478), painted: true, size: [86, 90] },
  },
  front: [
    sprite('dummy=dummy', { at: spot(262, 690), ownOrigin: true }),
    sprite('dress=dress', { at: spot(262, 690), ownOrigin: true, active: false }),
    sprite('plinth=plinth', { at: spot(376, 690), ownOrigin: true }),
    actor('grandma', spot(376, 686), { scale: 0.84 }),
    sprite('label=label', { at: spot(376, 558) }),
    actor('grandpa', spot(556, 716), { scale: 0.84 }),
    actor('girl', spot(716, 716), { scale: 0.84 }),
  ],
  things: {
    '102_touchShowNode': { picture: 'chest', at: spot(880, 284) },
    '103_touchShowNode': { picture: 'shut', at: spot(880, 424) },
    '104_touchShowNode': { picture: 'pocket', at: spot(326, 250) },
    '108_touchShowNode': { picture: 'door', at: spot(130, 368) },
  },
});
