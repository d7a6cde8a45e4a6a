import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22378,
  level,
  texts,
  scenery: [
    sprite('yaogui=yaogui', { at: spot(900, 420), active: false }),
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
    9: spot(820, 180),
    10: spot(110, 660),
    11: { at: spot(900, 410), hidden: true },
    12: spot(80, 400),
  },
  things: { smoveNode: { picture: 'yaogui1', at: spot(900, 420) } },
  last: [sprite('others=others', { at: spot(500, 744), ownOrigin: true })],
});
