import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23553,
  level,
  texts,
  token: 'token',
  scenery: [
    actor('shi', [-62, -206], { scale: 0.66 }),
    actor('glad', [-62, -206], { scale: 0.66, active: false }),
    sprite('eyes=eyes', { at: [276, 74], scale: 0.94 }),
  ],
  front: [sprite('note=note', { at: [20, 420], active: false })],
  things: {
    1: [-268, -338],
    2: [-296, 318],
    3: [-270, 92],
    4: { at: [-80, 192], to: [-80, 146] },
    5: [82, 60],
    6: [-70, -338],
    7: [42, 236],
    8: [176, 300],
    9: [66, -338],
    10: [-180, 318],
    11: [288, -338],
    12: [168, -338],
  },
});
