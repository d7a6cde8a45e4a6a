/*
 * Places the level's pictures on the roof and hands them to `findScene` together with the rules
 * and the texts. Names hold these together: a rule that shows or moves something means the entry
 * of that name here. What appears only later is placed from the start with `active: false`, and an
 * open window or bin shares the spot of the closed one.
 */
import {
  actor,
  findScene,
  lastScene,
  on,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The hidden finds 1, 2, 4 and 12 each have a rule with the same number in `bares`, so the two
 * have to change together. In `tallChair=far` the picture stands on the left and the node's own
 * name on the right, which lets the closing scene use a picture again.
 */
export default findScene({
  id: -21032,
  level,
  texts,
  scenery: [
    thing('shade', spot(500, 390)),
    standing('window2', spot(540, 424), { active: false }),
    standing('window', spot(540, 424)),
    standing('tallChair', spot(762, 402)),
    actor('yanLi', spot(762, 394), { scale: 0.74, by: 'lap' }),
    thing('rain', spot(672, 310), { active: false }),
    thing('clock', on('yanLi', 'lap')),
    actor('ye', spot(262, 650), { scale: 0.6 }),
    thing('trash2', spot(786, 640), { active: false }),
    thing('trash', spot(786, 640)),
  ],
  innocent: [thing('salted', spot(456, 232)), thing('lolly', spot(906, 500)), thing('snail', spot(600, 384))],
  finds: {
    1: { at: spot(600, 160), hidden: true },
    2: { at: spot(540, 372), hidden: true },
    3: spot(318, 352),
    4: { at: spot(786, 576), hidden: true, z: 1 },
    5: spot(906, 610),
    6: spot(350, 230),
    7: spot(404, 486),
    8: spot(206, 234),
    9: { at: spot(592, 480), angle: 64 },
    10: spot(456, 626),
    11: spot(626, 624),
    12: { at: spot(262, 600), hidden: true },
  },
  things: {
    cloud2: { picture: 'cloud', at: spot(60, 120), scale: 1.1, active: false },
    cloud: { picture: 'cloud', at: spot(446, 196), scale: 1.9 },
    legs: { picture: 'legs', at: spot(262, 650), ownOrigin: true },
  },
  front: [standing('grown', spot(456, 594), { active: false })],
  above: [
    lastScene(
      'beach',
      sprite('1=sunny', { at: screenSpot(290, 580), scale: 1.3 }),
      standing('tallChair=far', screenSpot(740, 700)),
      actor('yanLi=guard', screenSpot(740, 692), { by: 'lap', scale: 0.9 }),
      actor('guest', screenSpot(494, 1160)),
      actor('grandpa', screenSpot(800, 1230), { scale: 0.8 }),
      standing('hot', screenSpot(206, 964), { scale: 0.8 }),
      sprite('11=tank', { at: screenSpot(214, 1196), scale: 1.1 }),
    ),
  ],
});
