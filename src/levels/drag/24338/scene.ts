import { sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24338,
  level,
  texts,
  token: ['old', 'new'],
  front: [sprite('race=race', { at: [-60, -222], ownOrigin: true, active: false })],
  things: {
    1: { at: [86, -88], scale: 0.9, z: -3 },
    2: { at: [-262, -202], scale: 0.78 },
    3: { at: [268, -98], z: -2 },
    4: [-312, -338],
    5: { at: [-250, -92], z: -4 },
    6: [-186, -338],
    7: [196, -206],
    8: [26, -338],
    9: [136, -338],
    10: { at: [284, -338], scale: 0.54 },
    11: { at: [-70, -216], scale: 0.66 },
  },
  figures: ['10', '10old', '11', '11new', '11old'],
});
