import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23408,
  level,
  texts,
  token: 'token',
  scenery: [actor('ke', [66, -232], { scale: 0.56 })],
  front: [sprite('pass=pass', { at: [0, 60], active: false })],
  things: {
    1: [-262, -334],
    2: [-120, -338],
    3: [120, -338],
    4: { at: [-288, -76], scale: 0.76 },
    5: [290, -110],
    6: { at: [106, -14], scale: 0.86 },
    7: [268, -338],
    8: { at: [18, -14], scale: 0.8 },
    9: [-8, -338],
    10: [140, 196],
    11: [-286, 156],
    12: [-110, -104],
    13: [182, -92],
    14: [-80, -236],
  },
  figures: ['3', '3new'],
});
