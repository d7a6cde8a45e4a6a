import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23166,
  level,
  texts,
  token: 'token',
  innocent: [actor('ke', [-92, -212], { scale: 0.7 }), actor('nuo', [22, -206], { scale: 0.7 })],
  things: {
    1: [205, -338],
    2: [-312, -338],
    3: [296, -150],
    4: [-255, -92],
    5: [-60, 250],
    6: [322, 190],
    7: [-245, 88],
    8: [192, 14],
    9: [-70, -338],
    10: [226, 190],
    11: [215, 322],
    12: [-310, 318],
  },
});
