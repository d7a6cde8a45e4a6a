import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23407,
  level,
  texts,
  token: 'token',
  front: [actor('fang', [104, -168], { scale: 0.5 }), actor('last', [0, -110], { scale: 0.36, active: false })],
  things: {
    1: [-250, -322],
    2: [-188, -140],
    3: [0, 226],
    4: [-80, -338],
    5: [290, 130],
    6: [-300, 150],
    7: [34, -338],
    8: { at: [206, -196], scale: 0.8 },
    9: [318, -338],
    10: [-318, -150],
    11: [176, -338],
    12: { at: [0, -104], size: [150, 170] },
  },
  figures: ['4'],
});
