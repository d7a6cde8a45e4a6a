import {
  actor,
  findScene,
  lastScene,
  node,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22382,
  level,
  texts,
  innocent: [
    standing('pail', spot(800, 572)),
    thing('sum', spot(500, 226), [200, 60]),
    node('motto', { at: spot(500, 160), size: [240, 64] }),
    node('eraser', { at: spot(556, 292), size: [70, 40] }),
    node('boss', { at: spot(500, 400), size: [120, 150] }),
    node('tie', { at: spot(442, 530), size: [50, 90] }),
    node('window', { at: spot(76, 180), size: [150, 190] }),
  ],
  scenery: [
    sprite('men2=men2', { at: spot(880, 360), active: false }),
    sprite('men1=men1', { at: spot(880, 360) }),
    node('smoveNode', { at: spot(880, 370), size: [190, 300] }),
    actor('dino', spot(490, 700), { scale: 1.2 }),
    standing('desk', spot(494, 706), { scale: 1.16 }),
  ],
  finds: {
    31: spot(232, 596),
    32: spot(760, 290),
    33: spot(676, 620),
    34: { at: spot(572, 592), size: [90, 80], painted: true },
    35: spot(774, 158),
    36: { at: spot(424, 594), size: [110, 70], painted: true },
    37: spot(140, 440),
    38: spot(130, 660),
    39: spot(330, 452),
    40: spot(680, 464),
    41: spot(226, 190),
    42: { at: spot(880, 380), hidden: true },
  },
  things: {
    stamp: { picture: '34', at: spot(572, 592) },
    bonus: { picture: '36', at: spot(424, 594) },
  },
  front: [
    sprite('approved=approved', { at: spot(800, 180), active: false }),
    sprite('awake=awake', { at: spot(130, 660), active: false }),
  ],
  above: [
    lastScene('hiring', standing('seat', screenSpot(304, 1316)), actor('dad', screenSpot(304, 1316), { scale: 1.5 })),
  ],
});
