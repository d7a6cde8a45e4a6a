import { actor, findScene, lastScene, screenSpot, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21295,
  level,
  texts,
  scenery: [
    thing('rain', spot(500, 290)),
    thing('guizi2', spot(270, 592), { active: false }),
    standing('chest', spot(500, 700)),
    actor('grandpa', spot(500, 566), { scale: 0.82 }),
  ],
  innocent: [thing('umbrella', spot(926, 270)), thing('price', spot(764, 140))],
  finds: {
    1: spot(440, 640),
    2: spot(660, 660),
    3: spot(326, 432),
    4: spot(232, 158),
    5: spot(582, 534),
    6: spot(896, 534),
    7: { at: spot(270, 620), hidden: true },
    8: spot(404, 524),
    9: spot(486, 420),
    10: spot(500, 190),
    11: spot(34, 590),
    12: spot(944, 668),
  },
  things: { guizi1: { picture: 'guizi1', at: spot(270, 592) } },
  front: [
    actor('heManyi', spot(764, 712), { scale: 0.8 }),
    thing('no1', spot(232, 232)),
    thing('no2', spot(582, 584)),
    thing('no3', spot(596, 334), { scale: 1.25 }),
  ],
  above: [
    lastScene(
      'visits',
      standing('soldStool', screenSpot(500, 1090)),
      actor('keeps', screenSpot(688, 1320), { scale: 1.24 }),
      actor('takes', screenSpot(312, 1320), { scale: 1.24 }),
    ),
  ],
});
