/*
 * Lays out one level as placed pictures and bare touch areas, and hands them to findScene with the
 * rules and texts. The twelve numbered places, 31 to 42, are what is to be found. Things that can
 * be moved lie among them, and sprites that start switched off wait for their moment.
 */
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

/**
 * The stamp and the bonus use pictures 34 and 36 and lie exactly on the painted finds of those
 * numbers, at (592, 590) and (420, 592), so move each pair together. The two men sprites also
 * share one spot, and only men1 starts switched on.
 */
export default findScene({
  id: -22382,
  level,
  texts,
  innocent: [
    standing('pail', spot(112, 300)),
    thing('sum', spot(500, 226), [200, 60]),
    node('motto', { at: spot(500, 160), size: [240, 64] }),
    node('eraser', { at: spot(556, 292), size: [70, 40] }),
    node('boss', { at: spot(470, 380), size: [170, 160] }),
    node('tie', { at: spot(450, 520), size: [50, 90] }),
    node('window', { at: spot(76, 180), size: [150, 190] }),
  ],
  scenery: [
    sprite('men2=men2', { at: spot(880, 360), active: false }),
    sprite('men1=men1', { at: spot(880, 360) }),
    node('smoveNode', { at: spot(880, 370), size: [190, 300] }),
    actor('dino', spot(506, 738), { scale: 1.34 }),
    standing('desk', spot(500, 716), { scale: 1.3 }),
  ],
  finds: {
    31: spot(928, 640),
    32: spot(760, 290),
    33: { at: spot(776, 622), z: 1 },
    34: { at: spot(592, 590), size: [90, 80], painted: true },
    35: spot(774, 158),
    36: { at: spot(420, 592), size: [110, 70], painted: true },
    37: spot(96, 448),
    38: spot(84, 668),
    39: spot(244, 456),
    40: spot(722, 440),
    41: spot(226, 190),
    42: { at: spot(880, 380), hidden: true },
  },
  things: {
    block: { picture: 'block', at: spot(776, 674) },
    stamp: { picture: '34', at: spot(592, 590) },
    bonus: { picture: '36', at: spot(420, 592) },
  },
  front: [
    sprite('approved=approved', { at: spot(800, 180), active: false }),
    sprite('approved=passed', { at: spot(268, 486), active: false }),
    sprite('awake=awake', { at: spot(84, 668), active: false }),
    sprite('block=punched', { at: spot(760, 251), active: false }),
  ],
  above: [
    lastScene('hiring', standing('seat', screenSpot(304, 1316)), actor('dad', screenSpot(304, 1316), { scale: 1.5 })),
  ],
});
