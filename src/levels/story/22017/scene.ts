import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22017,
  level,
  texts,
  scenery: [
    sprite('tub=44', { at: spot(330, 690) }),
    sprite('crumbs=crumbs', { at: spot(560, 700) }),
    sprite('dots=dots', { at: spot(500, 440) }),
    sprite('glint=glint', { at: spot(962, 600) }),
    actor('mum', spot(398, 716), { scale: 0.8 }),
    actor('boy', spot(690, 716), { scale: 0.84 }),
  ],
  finds: {
    1: { at: spot(256, 470) },
    3: spot(846, 428),
    4: spot(500, 150),
    6: spot(612, 590),
    7: spot(782, 590),
    10: spot(580, 430),
    11: spot(300, 300),
    5: { at: spot(176, 440), hidden: true },
    8: { at: spot(330, 690), hidden: true },
    2: { at: spot(560, 690), hidden: true },
    9: { at: spot(500, 420), hidden: true },
    12: { at: spot(950, 600), hidden: true },
  },
  things: {
    '102_touchShowNode': { picture: 'cover', at: spot(166, 440) },
    '202_touchShowNode': { picture: 'ladle2', at: spot(230, 650), z: 4 },
    '59_touchShowNode': { picture: 'lens', at: spot(440, 290), z: 6 },
  },
});
