import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24223,
  level,
  texts,
  token: ['old', 'new'],
  scenery: [actor('girl', [-26, -212], { scale: 0.6 })],
  things: {
    1: [-318, -336],
    2: [-206, -336],
    3: [-96, -336],
    4: { at: [-316, -96], scale: 0.52, to: [-76, -214] },
    5: [-196, -100],
    6: { at: [92, -214], scale: 0.56 },
    7: { at: [190, -204], scale: 0.58 },
    8: { at: [226, -92], z: -1 },
    9: [22, -336],
    10: [134, -338],
    11: [296, -336],
  },
  figures: ['4', '4new', '4old', '6', '6new', '6old', '7', '7old'],
});
