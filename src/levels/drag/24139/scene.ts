import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24139,
  level,
  texts,
  token: 'token',
  scenery: [actor('nai', [-36, -212], { scale: 0.6 }), actor('kid', [50, -212], { scale: 0.6 })],
  things: {
    1: [-300, -338],
    2: [-316, -96],
    3: { at: [196, -96], z: -1 },
    4: { at: [-186, -338], scale: 0.86 },
    5: { at: [14, -338], scale: 0.86 },
    6: { at: [318, -212], scale: 0.84 },
    7: { at: [-196, -196], scale: 0.86 },
    8: { at: [306, -60], scale: 0.9, z: -2 },
    9: { at: [-250, 190], z: -3 },
    10: [170, 296],
    11: { at: [-20, 236], z: 1 },
    12: { at: [160, -338], scale: 0.86 },
    13: [312, -338],
  },
});
