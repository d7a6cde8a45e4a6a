import { actor, findScene, ride, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22385,
  level,
  texts,
  scenery: [
    ride(),
    actor('groom', spot(410, 716), { scale: 0.84 }),
    actor('bride', spot(580, 716), { scale: 0.84 }),
    actor('grandma', spot(820, 716), { scale: 0.8 }),
  ],
  finds: {
    2: { at: spot(494, 530), z: 1 },
    3: { at: spot(672, 556), z: 1 },
    4: { at: spot(582, 466), touch: spot(582, 396), size: [190, 90] },
    5: spot(150, 250),
    6: spot(300, 170),
    7: spot(500, 200),
    8: spot(730, 640),
    9: spot(500, 690),
    10: spot(760, 230),
    11: spot(304, 640),
    12: { at: spot(120, 480), hidden: true },
    13: spot(900, 250),
  },
  things: { smoveNode: { picture: 'coat', at: spot(120, 480) } },
  last: [sprite('nextStop=nextStop', { at: spot(500, 130) })],
});
