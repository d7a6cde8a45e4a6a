import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23210,
  level,
  texts,
  token: 'money',
  innocent: [actor('grandpa', [-112, -232], { scale: 0.86 }), actor('cat', [176, -262])],
  things: {
    1: [-262, 232],
    2: [262, -34],
    3: [92, -150],
    4: [-6, -300],
    5: [286, -330],
    6: [262, 162],
    7: [-304, -330],
    8: [262, 296],
    9: [-206, -40],
    10: [-308, -40],
    11: [0, 216],
  },
});
