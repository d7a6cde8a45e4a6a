import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23577,
  level,
  texts,
  token: 'token',
  front: [actor('fang', [-66, -232], { scale: 0.62, active: false })],
  things: {
    1: [-60, -32],
    2: { at: [96, 300], to: [96, 160], scale: 0.56 },
    3: { at: [54, -338], scale: 0.58 },
    4: { at: [-212, -104], scale: 0.56 },
    5: { at: [-322, -102], scale: 0.56 },
    6: [-110, -338],
    7: [-264, -338],
    8: { at: [316, 66], to: [312, -104], scale: 0.56 },
    9: { at: [196, -104], scale: 0.56 },
    10: { at: [188, -338], scale: 0.58 },
    11: { at: [312, -338], scale: 0.58 },
  },
  figures: ['2new', '3new', '4new', '5new', '8new', '9new', '10new', '11new'],
});
