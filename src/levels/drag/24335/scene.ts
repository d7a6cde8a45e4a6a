import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24335,
  level,
  texts,
  token: ['old', 'new'],
  front: [actor('yu', [-30, -212], { scale: 0.66 }), sprite('sale=sale', { at: [-184, -60], active: false })],
  things: {
    1: { at: [0, -84], z: -5, scale: 0.86 },
    2: [262, -196],
    3: { at: [296, -338], scale: 0.9 },
    4: [-176, -338],
    5: [196, 130],
    6: { at: [128, -202], scale: 0.86 },
    7: [70, -338],
    8: { at: [-60, -338], scale: 0.52 },
    9: { at: [-294, -338], scale: 0.56 },
  },
  figures: ['8', '8old', '9', '9new', '9old'],
});
