import { actor, findScene, lastScene, screenSpot, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22075,
  level,
  texts,
  scenery: [sprite('coat=coat', { at: spot(440, 196) })],
  finds: {
    1: spot(590, 176),
    2: { at: spot(880, 284), hidden: true },
    3: { at: spot(868, 450), hidden: true },
    4: { at: spot(466, 240), hidden: true },
    5: { at: spot(552, 490), painted: true, size: [66, 90] },
    6: spot(950, 500),
    7: { at: spot(808, 488), painted: true, size: [76, 76] },
    8: { at: spot(116, 400), hidden: true },
    9: { at: spot(716, 512), painted: true, size: [76, 70] },
    10: { at: spot(630, 458), painted: true, size: [86, 90] },
  },
  front: [
    actor('grandpa', spot(600, 696), { scale: 0.84 }),
    actor('girl', spot(760, 696), { scale: 0.84 }),
    sprite('half=half', { at: spot(456, 714), ownOrigin: true, scale: 1.16, active: false }),
    sprite('dress=dress', { at: spot(456, 714), ownOrigin: true, scale: 1.16, active: false }),
  ],
  innocent: [
    sprite('dummy=dummy', { at: spot(456, 714), ownOrigin: true, scale: 1.16 }),
    actor('grandma', spot(280, 830), { scale: 1.5, z: 1 }),
    sprite('bag=bag', { at: spot(410, 716), ownOrigin: true, z: 2 }),
  ],
  things: {
    '102_touchShowNode': { picture: 'chest', at: spot(880, 284) },
    '103_touchShowNode': { picture: 'shut', at: spot(880, 424) },
    '104_touchShowNode': { picture: 'pocket', at: spot(466, 250) },
    '108_touchShowNode': { picture: 'door', at: spot(116, 368) },
  },
  above: [
    lastScene(
      'fit',
      actor('lookout', screenSpot(232, 1200), { scale: 1.2 }),
      actor('bride', screenSpot(452, 1290), { scale: 1.5 }),
      actor('suited', screenSpot(680, 1290), { scale: 1.5 }),
    ),
  ],
});
