import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24222,
  level,
  texts,
  token: 'token',
  scenery: [
    sprite('props=props', { at: [0, 0], ownOrigin: true }),
    actor('frog', [-96, -214], { scale: 0.56 }),
    sprite('shell=shell1', { at: [-6, -138], scale: 0.5 }),
    actor('wife', [-6, -214], { scale: 0.5 }),
  ],
  front: [
    sprite('shell=shell2', { at: [92, 388], scale: 0.6, active: false }),
    actor('ma', [92, 300], { scale: 0.58, active: false }),
  ],
  things: {
    1: { at: [-262, 20], scale: 0.9 },
    2: [264, 20],
    3: [-284, -338],
    4: [308, -222],
    5: { at: [31, 34], to: [31, -30] },
    6: [-318, -180],
    7: [-160, -338],
    8: [-22, -338],
    9: [202, -338],
    10: [104, -338],
    11: [0, 270],
    12: [176, 236],
    13: [318, -338],
  },
});
