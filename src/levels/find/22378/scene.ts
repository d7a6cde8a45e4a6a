import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22378,
  level,
  texts,
  scenery: [
    sprite('yaogui=yaogui', { at: spot(900, 420), active: false }),
    sprite('zhongDown=fallen', { at: spot(820, 180), active: false, z: 1 }),
    actor('doctor', spot(520, 722), { scale: 0.82 }),
  ],
  finds: {
    1: spot(250, 560),
    2: spot(396, 200),
    3: spot(660, 190),
    4: spot(330, 470),
    5: spot(680, 440),
    6: spot(700, 670),
    7: spot(800, 580),
    8: spot(390, 660),
    9: { at: spot(820, 180), hidden: true },
    10: spot(110, 660),
    11: { at: spot(900, 410), hidden: true },
    12: { at: spot(80, 410), hidden: true },
  },
  things: {
    smoveNode: { picture: 'lianzi', at: spot(80, 400) },
    smoveNode2: { picture: 'zhong', at: spot(820, 180) },
    door: { picture: 'yaogui1', at: spot(900, 420) },
  },
  last: [sprite('others=others', { at: spot(500, 744), ownOrigin: true })],
});
