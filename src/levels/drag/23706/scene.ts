import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23706,
  level,
  texts,
  token: 'token',
  innocent: [actor('teacher', [222, -100], { scale: 0.6 })],
  things: {
    1: [-40, 96],
    2: [-270, 300],
    3: { at: [336, -100], scale: 0.8 },
    4: [-308, -190],
    5: [-182, -190],
    6: [-56, -190],
    7: [70, -190],
    8: [196, -190],
    9: [-320, -340],
    10: [-190, -340],
    11: [-60, -340],
    12: [80, -340],
    14: [250, -340],
  },
});
