import {
  actor,
  findScene,
  lastScene,
  painted,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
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
    actor('grandpa', spot(500, 570), { scale: 1 }),
    standing('books', spot(640, 622), { active: false }),
    thing('exact', spot(440, 640)),
    standing('bareStool', spot(640, 622)),
  ],
  innocent: [thing('umbrella', spot(926, 270)), thing('price', spot(764, 140))],
  finds: {
    1: { at: spot(440, 622), hidden: true },
    2: painted(spot(640, 622), [130, 140]),
    3: spot(326, 432),
    4: { at: spot(246, 190), touch: spot(246, 250), size: [150, 170] },
    5: spot(582, 534),
    6: spot(896, 534),
    7: { at: spot(270, 620), hidden: true },
    8: spot(404, 524),
    9: spot(483, 392),
    10: spot(112, 690),
    11: spot(34, 590),
    12: spot(944, 668),
  },
  things: {
    bird: { picture: 'bird', at: spot(246, 262) },
    snail: { picture: 'snail', at: spot(536, 668) },
    leg: { picture: 'leg', at: spot(640, 622), ownOrigin: true },
    guizi1: { picture: 'guizi1', at: spot(270, 592) },
  },
  front: [
    actor('heManyi', spot(790, 712), { scale: 0.8 }),
    sprite('yes=yes1', { at: spot(246, 358) }),
    sprite('no=no1', { at: spot(246, 358), active: false }),
    sprite('yes=yes2', { at: spot(636, 612) }),
    sprite('no=no2', { at: spot(636, 612), active: false }),
    sprite('yes=yes3', { at: spot(440, 688), scale: 0.8 }),
    sprite('no=no4', { at: spot(440, 688), scale: 0.8, active: false }),
    thing('no3', spot(618, 288), { scale: 1.25 }),
  ],
  above: [
    lastScene(
      'visits',
      standing('soldStool', screenSpot(500, 1188)),
      actor('keeps', screenSpot(688, 1320), { scale: 1.24 }),
      actor('takes', screenSpot(312, 1320), { scale: 1.24 }),
      standing('chain', screenSpot(552, 1262)),
    ),
  ],
});
