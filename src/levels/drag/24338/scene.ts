import { tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24338,
  level,
  texts,
  token: ['old', 'new'],
  things: {
    1: { at: [72, -100], z: -3 },
    2: { at: [-276, -214], scale: 0.9 },
    3: { at: [268, -98], z: -2 },
    4: [-312, -338],
    5: { at: [-250, -92], z: -4 },
    6: [-180, -338],
    7: [196, -206],
    8: [60, -338],
    9: [176, -338],
    10: { at: [304, -338], scale: 0.56 },
    11: { at: [-96, -222], scale: 0.66 },
  },
  figures: ['10', '10old', '11', '11new', '11old'],
});
