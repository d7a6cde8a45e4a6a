import { actor, lastScene, pileScene, screenSpot, sprite, standing, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pileScene({
  id: -22803,
  level,
  texts,
  outlines: true,
  pile: [16, -392],
  scenery: [thing('blade', [-150, 400]), thing('machine', [162, 196])],
  innocent: [
    standing('shut=ro', [-218, -190]),
    standing('stairs', [70, -300]),
    thing('intercom', [-20, -110]),
    actor('neighbour', [74, -226], { scale: 0.62, by: 'lap' }),
    actor('grandpa', [282, -458], { scale: 0.82 }),
  ],
  front: [
    thing('cow', [-218, 196], { active: false }),
    actor('yan', [162, 190], { active: false }),
    sprite('spark=21', { at: [162, 220], active: false }),
  ],
  above: [lastScene('roof', actor('niu', screenSpot(600, 1010), { scale: 1.3, active: false }))],
  pieces: {
    // Well away from where things come out of the box.
    1: [46, 304],
    2: [172, 296],
    3: [296, 292],
    4: [36, 176],
    5: [162, 176],
    8: [292, 176],
    7: [36, 66],
    9: [162, 62],
    10: [292, 66],
    6: { at: [-218, -360], scale: 1.1 },
  },
});
