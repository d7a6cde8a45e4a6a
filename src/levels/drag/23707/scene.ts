import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23707,
  level,
  texts,
  token: 'token',
  scenery: [
    actor('ke', [4, -60], { scale: 0.72 }),
    sprite('swell=swell', { at: [0, -900], ownOrigin: true, active: false }),
  ],
  front: [sprite('surf=surf', { at: [0, -900], ownOrigin: true, active: false })],
  things: {
    1: { at: [0, -338], z: -3 },
    2: [-264, 150],
    3: { at: [-160, -262], scale: 0.84 },
    4: { at: [166, -262], scale: 0.84 },
    5: [190, 216],
    6: { at: [-316, -338], z: 2 },
    7: { at: [318, -338], z: 2 },
    8: [304, 120],
    9: [-116, 196],
    10: [60, 250],
  },
  figures: ['3', '3new', '4', '4new'],
});
