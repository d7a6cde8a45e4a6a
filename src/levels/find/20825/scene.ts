import { actor, findScene, painted, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20825,
  level,
  texts,
  scenery: [
    thing('men2', spot(820, 390), { active: false }),
    thing('men1', spot(820, 390)),
    actor('dino', spot(370, 690)),
    thing('here', spot(560, 130)),
  ],
  innocent: [
    actor('dinoMum', spot(778, 566), { scale: 0.62, active: false }),
    actor('crocMum', spot(872, 566), { scale: 0.56, active: false }),
    thing('chart', spot(120, 280)),
    thing('bench', spot(330, 660)),
    actor('kid1', spot(222, 664), { scale: 0.8 }),
  ],
  finds: {
    1: spot(820, 226),
    2: { at: spot(474, 690), hidden: true },
    3: spot(700, 136),
    4: spot(80, 590),
    5: painted(spot(706, 560), [80, 100]),
    6: spot(610, 640),
    7: spot(958, 520),
    8: spot(370, 250),
    9: spot(370, 350),
    10: { at: spot(330, 634), size: [120, 90], hidden: true, painted: true },
    11: spot(640, 290),
    12: { at: spot(826, 504), hidden: true },
  },
  things: {
    towel: { picture: 'towel', at: spot(474, 686) },
    drumstick: { picture: '10', at: spot(330, 634) },
  },
  front: [actor('teacher', spot(700, 724), { scale: 0.8 })],
  last: [
    standing('slide', spot(0, 0)),
    actor('face', spot(730, 560)),
    standing('seat', spot(580, 716)),
    actor('mother', spot(580, 656), { scale: 0.52 }),
    actor('proud', spot(310, 716), { scale: 0.8 }),
  ],
});
