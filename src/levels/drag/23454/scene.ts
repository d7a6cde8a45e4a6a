import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23454,
  level,
  texts,
  token: 'token',
  front: [actor('clown', [-98, -212], { scale: 0.54 }), actor('mum', [44, -236], { scale: 0.66, active: false })],
  things: {
    1: [66, -338],
    2: { at: [-306, -338], scale: 0.6 },
    3: [262, -98],
    4: [-214, -196],
    5: [-120, 170],
    6: [330, -214],
    7: [152, -206],
    8: [-192, -338],
    9: [-76, -338],
    10: [182, -338],
    11: [-300, -96],
    12: [298, -338],
    13: [180, 190],
    14: [0, -94],
  },
  figures: ['2new'],
});
