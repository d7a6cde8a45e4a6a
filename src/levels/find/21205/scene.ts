/*
 * Sets the bridge, the bank and the last screen under water from the pictures of this level. What
 * is listed later in the scenery is meant to lie over what comes earlier: dark arch, neighbour,
 * lines, bank, then the grass and the old man. Nodes such as `hook` and `hat` have no picture,
 * only a place and a size for the rules to refer to.
 */
import {
  actor,
  findScene,
  lastScene,
  node,
  painted,
  screenSpot,
  spot,
  sprite,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * For the three pictures drawn in stage coordinates, which would slip off the background at any
 * other spot.
 */
const own = { at: spot(0, 0), ownOrigin: true } as const;

/** Their tray looks out of the grass. */
const SCALES = spot(918, 622);

/**
 * `SCALES` is used three times, for the inactive `thing10`, for `peek` and for the find itself, so
 * they stay on one spot behind the grass.
 */
export default findScene({
  id: -21205,
  tall: true,
  level,
  texts,
  scenery: [
    sprite('dark=dark', own),
    actor('laoWu', spot(336, 304), { scale: 0.56 }),
    sprite('lines=lines', own),
    sprite('bank=bank', own),
    sprite('10=thing10', { at: SCALES, active: false }),
    sprite('10=peek', { at: SCALES }),
    thing('caocong', spot(864, 668)),
    actor('grandpa', spot(290, 694), { scale: 0.92 }),
    node('hook', { at: spot(616, 420), size: [150, 170] }),
  ],
  innocent: [
    actor('laoMa', spot(650, 304), { scale: 0.56 }),
    thing('reed', spot(500, 556)),
    node('hat', { at: spot(290, 388), size: [150, 84] }),
  ],
  things: { worm: { picture: 'worm', at: spot(378, 662) }, wild: { picture: 'wild', at: spot(716, 536) } },
  finds: {
    1: spot(606, 440),
    2: { at: spot(580, 662), angle: 8 },
    3: spot(90, 618),
    4: spot(96, 698),
    5: spot(446, 638),
    6: spot(198, 650),
    7: spot(764, 652),
    8: spot(238, 272),
    9: spot(490, 146),
    10: painted(SCALES, [110, 90]),
    11: spot(590, 566),
    12: spot(842, 550),
  },
  above: [
    lastScene(
      'depths',
      sprite('cast=cast', { at: screenSpot(308, 626), ownOrigin: true }),
      actor('proud', screenSpot(250, 716), { scale: 0.86, by: 'lap' }),
      thing('stock', screenSpot(330, 1236)),
      sprite('snorkel=snorkel', { at: screenSpot(730, 860), ownOrigin: true }),
      actor('monger', screenSpot(690, 1316), { scale: 1.16 }),
      sprite('caught=caught', { at: screenSpot(562, 960), ownOrigin: true }),
      sprite('breath=breath', { at: screenSpot(810, 900), ownOrigin: true }),
    ),
  ],
});
