import { actor, pileScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pileScene({
  id: -22276,
  level,
  texts,
  pile: [0, -388],
  scenery: [
    sprite('scarecrow=scarecrow', { at: [-40, -270], ownOrigin: true }),
    actor('grandpa', [276, -446], { scale: 0.74 }),
  ],
  front: [
    actor('bird1', [-176, 56], { z: 2 }),
    actor('bird2', [56, 56], { z: 2 }),
    actor('bird3', [104, 56], { z: 2 }),
    sprite('queue=queue', { at: [-336, -300], active: false }),
  ],
  pieces: {
    1: { at: [-40, -52], z: 0 },
    3: { at: [-40, 169], z: 3 },
    2: { at: [-40, -30], z: 2 },
    4: { at: [-40, 90], z: 2 },
    5: { at: [-214, -44], z: 3 },
    6: { at: [2, -26], z: 3 },
    7: { at: [6, -262], z: 1 },
    8: { at: [-88, -248], z: 1 },
    9: { at: [138, 14], z: 3 },
    10: { at: [-212, 62], z: 4 },
    11: { at: [-12, 44], z: 3 },
    12: { at: [-84, -20], z: 3 },
    13: { at: [-40, -118], z: 3 },
  },
});
