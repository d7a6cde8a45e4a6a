import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23854,
  level,
  texts,
  token: 'token',
  front: [sprite('helmet=helmet', { at: [34, -32], active: false })],
  innocent: [actor('son', [-66, -206], { scale: 0.62 }), actor('li', [34, -206], { scale: 0.6 })],
  things: {
    1: { at: [-206, -40], z: -1 },
    2: [-262, -338],
    3: [-96, -338],
    4: [18, -338],
    5: [116, -338],
    6: [216, -338],
    7: { at: [-318, -200], scale: 0.58 },
    8: { at: [258, -102], z: -1, scale: 0.94 },
    9: { at: [130, -204], scale: 0.56 },
    10: [312, -338],
    11: [316, -222],
    12: [218, -222],
  },
  figures: ['7', '9', '9new'],
  tokens: 1,
});
