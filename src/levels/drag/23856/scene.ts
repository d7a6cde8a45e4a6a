import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23856,
  level,
  texts,
  token: 'token',
  scenery: [sprite('sky=sky', { at: [70, 320], active: false })],
  front: [actor('girl', [-10, -214], { scale: 0.72 }), actor('glad', [-10, -214], { scale: 0.72, active: false })],
  things: {
    1: [-276, -96],
    2: { at: [-346, -212], z: 1 },
    3: { at: [168, -204], z: 1, scale: 0.88 },
    4: [-190, -338],
    5: { at: [-314, -338], scale: 0.86 },
    6: { at: [-130, -92], z: -1 },
    7: [-300, 220],
    8: { at: [72, -94], z: -1 },
    9: [-70, -338],
    10: { at: [254, -94], z: -1 },
    11: [90, -338],
    12: { at: [300, -338], scale: 0.62, to: [92, -226], z: 3 },
  },
  figures: ['12', '12new'],
});
