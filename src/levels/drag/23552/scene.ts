import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23552,
  level,
  texts,
  token: 'token',
  scenery: [
    sprite('day=day', { size: [1000, 1750], active: false }),
    actor('ma', [-236, -168], { scale: 0.68 }),
    sprite('mill=mill', { at: [40, -196], ownOrigin: true }),
  ],
  things: {
    1: { at: [-66, -340], scale: 0.62, to: [-140, -206] },
    2: [-290, 184],
    3: [-312, -338],
    4: [176, -338],
    5: [290, -52],
    6: [60, -338],
    7: [-180, -338],
    8: [20, 262],
    9: [312, -338],
    10: { at: [196, 176], scale: 0.5 },
  },
  front: [sprite('wages=wages', { at: [0, -306], z: 9, active: false })],
  figures: ['1', '1new', '6', '6new', '10', '10new'],
});
