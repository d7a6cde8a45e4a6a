import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23062,
  level,
  texts,
  token: 'token',
  innocent: [actor('guo', [-90, -250], { scale: 0.72 }), actor('yanLi', [90, -232], { scale: 0.8 })],
  things: {
    1: [-300, -90],
    2: [-40, -340],
    3: [-10, 232],
    4: [296, -336],
    5: [300, -76],
    6: [190, 30],
    7: [-200, -336],
    8: [-300, 150],
    9: [330, 160],
    10: { at: [-190, 330], to: [-318, -336] },
    11: [170, 330],
    13: [-110, 130],
    14: [150, -340],
  },
  figures: ['14', '14new'],
});
