import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23830,
  level,
  texts,
  token: 'token',
  front: [actor('foe', [84, -216], { scale: 0.62, active: false })],
  things: {
    1: [-318, -338],
    2: [-180, 290],
    3: [-232, -338],
    4: { at: [292, -140], z: 1 },
    5: [110, 200],
    6: [-138, -338],
    7: [-296, -146],
    8: [250, 200],
    9: [-24, -338],
    10: [204, -338],
    11: [92, -338],
    12: [318, -338],
    13: { at: [-196, -150], scale: 0.56 },
    14: { at: [186, -172], scale: 0.6 },
    15: { at: [-58, -214], scale: 0.64 },
  },
  figures: ['13', '13new', '14', '14new', '15', '15new'],
});
