import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24111,
  level,
  texts,
  token: 'token',
  scenery: [sprite('spring=spring', { size: [1000, 1750], active: false }), actor('ye', [-6, -232], { scale: 0.94 })],
  front: [sprite('rent=rent', { at: [120, -250], active: false })],
  things: {
    1: { at: [-262, -196], z: 2 },
    2: [-226, 190],
    3: [160, -338],
    4: { at: [-6, 84], z: 3 },
    5: { at: [-6, -58], z: 3 },
    6: [-316, -338],
    7: { at: [-6, -262], z: 4 },
    8: { at: [270, -104], z: -1 },
    9: [-196, -338],
    10: { at: [-40, -342], z: 1 },
    11: [90, 196],
    12: { at: [76, -122], z: 3 },
  },
});
