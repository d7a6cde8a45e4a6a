/*
 * Lays out the house by the river: the spots of its fifteen things, the bystanders and the closing
 * picture. The names match keys in pictures.ts, and the numbers are those that index.ts weighs.
 */
import { actor, lastScene, screenSpot, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Thing 8 ends at y 26, on top of the new mast of 6, which is 220 tall and reaches from -190 to
 * 30. The old pole of 190 stops at 0, so index.ts lists 6 under what 8 needs.
 */
export default tokenScene({
  id: -23831,
  level,
  texts,
  token: 'token',
  scenery: [standing('cellar', [-50, -190]), standing('inside', [-96, -180])],
  innocent: [
    actor('sailor', [172, -190], { scale: 0.56, z: -3 }),
    actor('postman', [322, -184], { scale: 0.6, z: 3 }),
    thing('duck', [226, -318], { z: 3 }),
  ],
  things: {
    1: { at: [-96, 62], z: -1 },
    2: { at: [-222, -20], scale: 0.72, z: 1 },
    3: { at: [26, 128], to: [6, 70], scale: 0.86, z: 0 },
    4: { at: [-190, -196], scale: 1.1, z: 4 },
    5: { at: [246, -226], z: 4 },
    6: { at: [-318, -190], z: -2 },
    7: { at: [-308, -194], scale: 0.6, z: 2 },
    8: { at: [-188, 108], to: [-318, 26], scale: 0.7, z: 0 },
    9: { at: [234, -186], scale: 0.74, z: 3 },
    10: { at: [112, -8], to: [80, 84], scale: 0.8, z: 1 },
    11: { at: [28, -30], scale: 0.66, z: 1 },
    12: { at: [-160, -172], scale: 0.72, z: 2 },
    13: { at: [10, -172], scale: 0.66, z: 2 },
    14: { at: [-100, -8], scale: 0.84, z: 1 },
    15: { at: [298, -300], to: [190, -300], scale: 0.7, z: 4 },
  },
  above: [
    lastScene(
      'away',
      standing('gone', screenSpot(392, 990), { scale: 0.78 }),
      actor('steers', screenSpot(516, 984), { scale: 0.88 }),
      actor('runs', screenSpot(806, 1262), { scale: 0.98, angle: 6 }),
    ),
  ],
});
