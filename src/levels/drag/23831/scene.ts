import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23831,
  level,
  texts,
  token: 'token',
  scenery: [
    sprite('sunny=sunny', { size: [1000, 1750], active: false }),
    sprite('props=props', { at: [0, 0], ownOrigin: true }),
    sprite('house=house', { at: [0, -186], ownOrigin: true }),
    actor('sailor', [0, -192], { scale: 0.4 }),
  ],
  things: {
    1: { at: [0, 54], z: -2 },
    2: [-140, -40],
    3: { at: [176, 144], z: -1 },
    4: [-300, -166],
    5: [-30, -262],
    6: [304, -40],
    7: [300, -206],
    8: [-318, 40],
    9: [136, -50],
    10: { at: [66, -8], z: 1 },
    11: { at: [-66, 8], z: 1 },
    12: [-224, -338],
    13: { at: [126, -338], scale: 0.9 },
    14: [-160, 300],
    15: [292, -338],
  },
});
