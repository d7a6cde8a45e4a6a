import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24339,
  level,
  texts,
  token: ['old', 'new'],
  scenery: [actor('man', [-336, -216], { scale: 0.56 })],
  front: [
    sprite('oldest=oldest', { at: [0, 150], angle: -4, active: false }),
    actor('cat', [26, -338], { scale: 0.56 }),
  ],
  things: {
    4: { at: [-246, -150], scale: 0.58 },
    5: { at: [-140, 40], to: [-140, -150], scale: 0.58 },
    10: { at: [0, -108], z: -6, scale: 0.96 },
    21: [314, -338],
    22: [108, -338],
    23: [184, -338],
    25: [-280, -338],
    26: [-174, -338],
    27: { at: [150, -150], scale: 0.58 },
    28: { at: [246, -150], scale: 0.58 },
    29: [-4, -220],
    30: [0, 330],
    31: { at: [336, -206], scale: 0.58 },
  },
  figures: ['4old', '5old', '27new', '27old', '28new', '28old', '31new', '31old'],
});
