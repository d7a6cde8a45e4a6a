/*
 * Lays out one finding level as plain data: findScene gets the positions of people, things and
 * finds, together with the rules from index.ts and the wording from texts.ts. Much of the front
 * layer starts inactive and waits, under its own name, to be switched on during play. The closing
 * scene has its own copies of the figures, placed with screenSpot instead of spot.
 */
import {
  actor,
  bubbleOf,
  findScene,
  lastScene,
  node,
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
 * Several pairs share one place and must be moved together: slippers, glow and find 3 at (232,
 * 684), umbrellaCat and eyes at (738, 704), switch and lamp at (629, 374), find 6 and oops6 at
 * (228, 258). The hidden finds 2 and 8 lie close to the things xiang and bu. In a name such as
 * '3=glow' the picture comes first and the node's own name second.
 */
export default findScene({
  id: -19534,
  tall: true,
  level,
  texts,
  scenery: [
    standing('dish', spot(962, 560)),
    actor('poet', spot(752, 462), { scale: 0.58, by: 'lap' }),
    standing('meter', spot(660, 606)),
    actor('rabbit', spot(478, 730), { scale: 1.16 }),
    actor('bride', spot(948, 700), { scale: 0.66 }),
    standing('groom', spot(852, 712), { scale: 0.62 }),
    actor('finder', spot(100, 650), { scale: 0.6 }),
    standing('lounger', spot(256, 640), { scale: 0.62 }),
  ],
  innocent: [standing('heater', spot(64, 460), { scale: 0.6 }), standing('flashlight', spot(984, 700))],
  finds: {
    1: painted(spot(791, 344), [70, 90]),
    2: { at: spot(900, 602), hidden: true },
    3: painted(spot(232, 684), [130, 70]),
    4: spot(352, 248),
    5: painted(spot(142, 484), [66, 80]),
    6: spot(228, 258),
    7: spot(630, 664),
    8: { at: spot(64, 620), hidden: true },
    9: painted(spot(272, 620), [110, 90]),
    10: spot(646, 244),
    11: painted(spot(738, 640), [110, 120]),
    12: painted(spot(962, 260), [140, 140]),
  },
  things: {
    bu: { picture: 'bu', at: spot(56, 704), ownOrigin: true },
    xiang: { picture: 'xiang', at: spot(900, 606) },
  },
  front: [
    thing('slippers', spot(232, 684)),
    standing('umbrellaCat', spot(738, 704), { scale: 0.7 }),
    node('switch', { at: spot(629, 374), size: [92, 92] }),
    thing('dark', spot(500, 390), { active: false, z: 1 }),
    sprite('3=glow', { at: spot(232, 684), active: false, z: 1 }),
    standing('eyes', spot(738, 704), { scale: 0.7, active: false, z: 1 }),
    // The switch can be found in the dark, too.
    standing('lamp', spot(629, 374), { active: false, z: 1 }),
    standing('oops6', spot(228, 258), { active: false, z: 1 }),
    standing('oops1', spot(700, 254), { active: false, z: 1 }),
    standing('oops9', spot(290, 450), { active: false, z: 1 }),
    bubbleOf('玉兔:woman', spot(470, 640), { name: 'nodeTalk', size: [440, 100], under: true }),
  ],
  above: [
    lastScene(
      'blackout',
      actor('payer', screenSpot(282, 1306), { scale: 1.46 }),
      actor('collector', screenSpot(656, 1306), { scale: 1.46 }),
      standing('umbrellaCat=dryCat', screenSpot(462, 1316), { scale: 0.74 }),
    ),
  ],
});
