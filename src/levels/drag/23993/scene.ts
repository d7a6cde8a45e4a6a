/*
 * Places the boy, the neighbours and thirteen things in and around the staircase, and builds the
 * closing scene on the same stairs. Spots on the stairs are computed from a stair's number, so
 * picture and figures stay in step. The level rules later switch on what starts inactive here.
 */
import { actor, lastScene, screenSpot, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The middle of a stair, from the lowest one up. */
const stair = (i: number): [x: number, y: number] => [-321 + i * 108, -235 + i * 88];
/**
 * Middle of a stair's upper edge in screen units, taken from the drawing: 125 + 108 / 2 = 179 and
 * 1198 - 88 = 1110. A fraction lands between stairs: 2.1 gives 405.8, 925.2.
 */
const above = (i: number) => screenSpot(179 + i * 108, 1110 - i * 88);

/**
 * `upset` and `begs` share one spot, as they replace each other there.
 */
export default tokenScene({
  id: -23993,
  level,
  texts,
  token: 'token',
  innocent: [
    standing('shadow', [240, -286]),
    actor('duan', [312, -290], { scale: 0.8 }),
    actor('guo', [0, -236], { by: 'lap', z: 2, scale: 1.3 }),
    standing('drops', [-78, -200], { z: 3 }),
    standing('glass', [226, -172], { z: 3 }),
    actor('mum', stair(3), { scale: 0.8 }),
    actor('boss', stair(5), { by: 'lap', scale: 0.74 }),
  ],
  things: {
    1: [-212, -334],
    2: [-256, 184],
    3: stair(1),
    4: [-310, -336],
    5: { at: [0, -334], z: 1 },
    6: { at: [132, -338], z: 3 },
    7: stair(6),
    8: stair(2),
    9: stair(0),
    10: [336, -336],
    11: { at: [stair(4)[0], 98], to: stair(4) },
    12: { at: [236, -338], z: 3 },
    13: [-118, -320],
  },
  front: [
    actor('upset', [0, -270], { active: false, scale: 1.2 }),
    actor('begs', [0, -270], { active: false, scale: 1.2 }),
    thing('notice', [222, 252]),
  ],
  tokens: 1,
  above: [
    lastScene(
      'estate',
      actor('manager', above(2.1), { scale: 0.74 }),
      actor('rider', above(4.8), { by: 'lap', scale: 0.76 }),
      standing('throne', screenSpot(500, 1310), { scale: 1.2 }),
      actor('king', screenSpot(500, 1196), { by: 'lap', scale: 1.56 }),
      actor('broke', screenSpot(764, 1320), { scale: 1.26 }),
      standing('pocket', screenSpot(800, 1132)),
      thing('marble', screenSpot(636, 1104), { scale: 1.6 }),
    ),
  ],
});
