import { sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24407,
  level,
  texts,
  token: 'token',
  scenery: [sprite('dome=dome', { at: [0, -106], ownOrigin: true })],
  front: [sprite('out=out', { at: [-190, -220], active: false })],
  things: {
    1: { at: [-112, -108], z: -1 },
    2: { at: [6, -132], z: 5, to: [8, -156] },
    3: { at: [92, -212], z: 2 },
    4: [-66, -338],
    5: [-306, -206],
    6: [286, -176],
    7: { at: [-176, -338], scale: 0.86 },
    8: { at: [112, -104], z: -1 },
    9: { at: [200, -340], z: -1 },
    10: [-296, -338],
    11: { at: [0, 250], z: -4 },
    12: [52, -338],
    13: { at: [-198, -198], z: 1, scale: 0.9 },
    14: { at: [6, 128], z: 1 },
    15: { at: [6, -222], z: 3, scale: 0.6 },
    16: [312, -338],
  },
  figures: ['15', '15new'],
});
