import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24345,
  level,
  texts,
  token: ['old', 'new'],
  front: [
    actor('ye', [-128, -338], { scale: 0.66 }),
    actor('girl', [-20, -338], { scale: 0.66 }),
    sprite('wader=wader', { at: [-226, -128], scale: 0.62, ownOrigin: true, active: false }),
    sprite('flier=flier', { at: [-470, 120], scale: 0.66, ownOrigin: true, active: false }),
  ],
  things: {
    1: { at: [-226, -118], scale: 1.04 },
    2: { at: [-292, -338], scale: 1.1 },
    3: { at: [-206, 66], scale: 1.06 },
    4: { at: [274, 30], scale: 1.06 },
    5: { at: [108, -338], scale: 0.66 },
    6: { at: [-176, 246], scale: 0.96 },
    7: { at: [264, -318], scale: 1.16 },
    8: { at: [52, 66], scale: 1.04 },
    9: { at: [262, -136], scale: 1.1 },
    10: { at: [232, 250], scale: 1.06 },
  },
  figures: ['5', '5old'],
});
