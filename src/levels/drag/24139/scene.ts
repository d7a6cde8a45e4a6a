import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24139,
  level,
  texts,
  token: 'token',
  scenery: [
    sprite('line=line', { at: [0, 330], ownOrigin: true }),
    actor('nai', [-36, -212], { scale: 0.6 }),
    actor('kid', [50, -212], { scale: 0.6 }),
  ],
  things: {
    1: { at: [-322, -338], scale: 0.8, to: [-286, -338] },
    2: { at: [-268, -70], scale: 0.8, z: -1 },
    3: { at: [190, -70], scale: 0.86, z: -2 },
    4: { at: [-160, -338], scale: 0.74 },
    5: { at: [16, -338], scale: 0.78 },
    6: { at: [300, -172], scale: 0.7 },
    7: { at: [-198, -206], scale: 0.72 },
    8: { at: [312, 20], scale: 0.72, z: -3 },
    9: { at: [-250, 196], z: -4 },
    10: { at: [166, 232], z: -2 },
    11: { at: [-20, 254], z: 1 },
    12: { at: [186, -338], scale: 0.8 },
    13: { at: [322, -338], scale: 0.9 },
  },
});
