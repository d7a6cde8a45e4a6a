import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21867,
  level,
  texts,
  scenery: [actor('host', spot(560, 722), { scale: 0.86 })],
  finds: {
    1: spot(330, 668),
    2: spot(690, 676),
    3: { at: spot(236, 220), hidden: true },
    4: spot(690, 560),
    12: spot(850, 560),
    6: spot(150, 680),
    7: spot(410, 560),
    8: spot(700, 420),
    9: spot(560, 556),
    10: spot(240, 470),
    11: spot(470, 700),
    5: { at: spot(330, 250), hidden: true },
  },
  things: { smoveNode: { picture: 'map', at: spot(280, 230) } },
  last: [sprite('dry=dry', { at: spot(470, 220) })],
});
