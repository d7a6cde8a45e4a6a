import { actor, pileScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const turns = true;

export default pileScene({
  id: -22326,
  level,
  texts,
  alive: true,
  pile: [0, -388],
  scenery: [
    actor('counting', [326, -468], { scale: 0.54 }),
    actor('sleeping', [326, -468], { scale: 0.54, active: false }),
  ],
  pieces: {
    1: { at: [-246, 40], turns },
    9: { at: [136, -290], turns, z: 3 },
    5: { at: [62, -126], turns, z: 1 },
    11: { at: [-186, -118], turns, z: 2 },
    2: { at: [4, 40], turns },
    6: { at: [-322, -128], turns, z: 1 },
    13: { at: [292, 222], turns },
    4: { at: [2, -270], turns },
    14: { at: [-124, 204], turns },
    8: { at: [212, -186], turns, z: 1 },
    3: { at: [236, 40], turns },
    12: { at: [232, -296], turns, z: 2 },
    7: { at: [-300, -300], turns, z: 2 },
    15: { at: [332, -126], turns, z: 1 },
    10: { at: [346, -6], turns, z: 0 },
  },
});
