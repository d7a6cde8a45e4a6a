import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24345,
  level,
  texts,
  token: ['old', 'new'],
  front: [actor('ye', [-66, -210], { scale: 0.56 }), actor('girl', [24, -210], { scale: 0.58 })],
  things: {
    1: [-250, -206],
    2: [-306, -338],
    3: { at: [-186, -96], z: -2 },
    4: { at: [320, -96], z: -3 },
    5: { at: [186, -210], scale: 0.56 },
    6: { at: [100, -58], z: -4, scale: 0.72, to: [86, -10] },
    7: [-174, -338],
    8: [-34, -338],
    9: [130, -338],
    10: [286, -338],
  },
  figures: ['5', '5old'],
});
