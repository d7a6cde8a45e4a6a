import { sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23921,
  level,
  texts,
  token: 'token',
  scenery: [sprite('sunny=sunny', { size: [1000, 1750], active: false })],
  things: {
    1: [0, -102],
    2: [-316, -338],
    3: [296, -40],
    4: [196, 98],
    5: [200, -338],
    6: [-16, 98],
    7: [-200, -338],
    8: { at: [-292, -98], scale: 0.9 },
    9: [2, -318],
    10: { at: [-186, -104], scale: 0.6 },
    11: { at: [186, -104], scale: 0.6 },
    12: { at: [-92, -214], scale: 0.58 },
    13: { at: [96, -214], scale: 0.58 },
    14: [-180, 190],
    15: [318, -338],
  },
  figures: ['10', '10new', '11', '11new', '12', '12new', '13', '13new'],
});
