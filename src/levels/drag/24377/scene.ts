import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24377,
  level,
  texts,
  token: 'token',
  scenery: [
    actor('yanLi', [6, -112], { scale: 0.66 }),
    sprite('queue=queue', { at: [52, -222], scale: [-1, 1], ownOrigin: true }),
  ],
  front: [actor('guo', [-296, -222], { scale: 0.58 }), actor('last', [-206, -222], { scale: 0.56, active: false })],
  things: {
    1: [-316, -338],
    2: [-300, 60],
    3: [-176, -338],
    4: [-176, 150],
    5: { at: [308, -96], z: -2 },
    6: [-46, -338],
    7: [58, -338],
    8: [180, 180],
    9: [160, -338],
    10: { at: [-300, -96], z: -2 },
    11: [256, -338],
    12: [330, -338],
  },
});
