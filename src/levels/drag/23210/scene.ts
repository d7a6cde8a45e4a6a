import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23210,
  level,
  texts,
  token: 'money',
  scenery: [actor('grandpa', [-112, -232], { scale: 0.86 }), actor('cat', [176, -262])],
  things: {
    1: { at: [-262, 232], size: [150, 130] },
    2: { at: [262, -34], size: [170, 140] },
    3: { at: [92, -150], size: [110, 170] },
    4: { at: [-6, -300], size: [150, 130] },
    5: { at: [286, -330], size: [150, 150] },
    6: { at: [262, 162], size: [110, 110] },
    7: { at: [-304, -330], size: [130, 200] },
    8: { at: [262, 296], size: [110, 100] },
    9: { at: [-206, -40], size: [100, 90] },
    10: { at: [-308, -40], size: [100, 90] },
    11: { at: [0, 216], size: [150, 150] },
  },
});
