/*
 * Arranges the shop, its finds and the closing visit, and hands them to findScene with the rules
 * and the texts. States that replace each other stand on one spot, with the later one inactive
 * until a rule shows it: the two cupboards, and each yes label with its no. The last scene has its
 * own screen and its own spots.
 */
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

/**
 * Stool, leg and books stand at 500, 602 with scale 1.5, since they are drawn to fit each other;
 * change one and change all three. Find 2 is painted, so it is a touch area of 180 by 130 over
 * them. Find 4 hangs at 180 but is touched at 240, where the cage is.
 */
export default findScene({
  id: -21295,
  level,
  texts,
  scenery: [
    thing('rain', spot(500, 290)),
    thing('guizi2', spot(270, 592), { active: false }),
    thing('exact', spot(318, 454)),
    standing('books', spot(500, 602), { scale: 1.5, active: false }),
    standing('bareStool', spot(500, 602), { scale: 1.5 }),
    actor('grandpa', spot(500, 566), { scale: 1.1 }),
  ],
  innocent: [thing('umbrella', spot(926, 270)), thing('price', spot(906, 130))],
  finds: {
    1: { at: spot(318, 442), hidden: true },
    2: painted(spot(500, 630), [180, 130]),
    3: spot(232, 432),
    4: { at: spot(756, 180), touch: spot(756, 240), size: [150, 170] },
    5: spot(664, 668),
    6: spot(896, 534),
    7: { at: spot(270, 620), hidden: true },
    8: spot(396, 650),
    9: spot(481, 370),
    10: spot(112, 690),
    11: spot(34, 590),
    12: spot(944, 668),
  },
  things: {
    bird: { picture: 'bird', at: spot(756, 252) },
    leg: { picture: 'leg', at: spot(500, 602), ownOrigin: true, scale: 1.5 },
    guizi1: { picture: 'guizi1', at: spot(270, 592) },
    snail: { picture: 'snail', at: spot(306, 680) },
  },
  front: [
    actor('heManyi', spot(790, 712), { scale: 0.8 }),
    sprite('yes=yes1', { at: spot(756, 346) }),
    sprite('no=no1', { at: spot(756, 346), active: false }),
    sprite('yes=yes2', { at: spot(500, 604) }),
    sprite('no=no2', { at: spot(500, 604), active: false }),
    sprite('yes=yes3', { at: spot(318, 516), scale: 0.8 }),
    sprite('no=no4', { at: spot(318, 516), scale: 0.8, active: false }),
    thing('no3', spot(630, 256), { scale: 1.25 }),
  ],
  above: [
    lastScene(
      'visits',
      standing('soldStool', screenSpot(630, 1150)),
      actor('keeps', screenSpot(630, 1096), { by: 'lap', scale: 1.5 }),
      standing('sold', screenSpot(722, 1132), { scale: 1.5 }),
      actor('takes', screenSpot(468, 1316), { scale: 1.24 }),
    ),
  ],
});
