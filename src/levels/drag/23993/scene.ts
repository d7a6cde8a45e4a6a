import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23993,
  level,
  texts,
  token: 'token',
  scenery: [
    sprite('stool=stool', { at: [-196, -212], ownOrigin: true }),
    actor('glad', [-60, -206], { scale: 0.68, active: false }),
  ],
  front: [sprite('marble=marble', { at: [112, -96], active: false })],
  innocent: [actor('guo', [-60, -206], { scale: 0.68 }), actor('duan', [70, -206], { scale: 0.62 })],
  things: {
    1: [-304, -338],
    2: [-216, 100],
    3: [-196, -338],
    4: [-106, -338],
    5: [10, -338],
    6: [118, -338],
    7: [212, -338],
    8: [-318, -92],
    9: { at: [316, -338], to: [304, -338] },
    10: [206, -196],
    11: [292, -140],
    12: [-196, -96],
    13: [204, 20],
  },
  tokens: 1,
});
