import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23576,
  level,
  texts,
  token: 'token',
  scenery: [
    sprite('ship=ship', { at: [0, 70] }),
    actor('shop', [-190, -216], { scale: 0.56 }),
    actor('dad', [206, -212]),
    actor('kid', [284, -216]),
  ],
  front: [
    sprite('gone=gone', { at: [150, 330], active: false }),
    actor('wife', [60, -216], { scale: 0.6, active: false }),
  ],
  things: {
    15: [0, 92],
    16: [196, 98],
    17: [0, -128],
    18: [-196, 98],
    19: [-300, -6],
    21: [-306, -338],
    22: [-176, -338],
    23: [-38, -338],
    24: [76, -338],
    25: [184, -338],
    26: [304, -338],
    27: [128, 22],
  },
});
