import { actor, pileScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pileScene({
  id: -22635,
  level,
  texts,
  outlines: true,
  pile: [0, -388],
  scenery: [actor('ghost', [268, -440], { scale: 0.72 }), sprite('mopCat=mopCat', { at: [116, -300], active: false })],
  pieces: {
    6: [-4, 330],
    5: [-142, 286],
    11: [140, 286],
    1: [-262, 176],
    4: [-120, 158],
    8: [6, 190],
    7: [134, 150],
    3: [272, 200],
    9: [-286, 30],
    10: [-150, 30],
    2: [-16, 46],
    12: [124, 10],
    13: [276, 6],
  },
});
