import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24306,
  level,
  texts,
  token: 'token',
  scenery: [sprite('props=props', { at: [0, 0], ownOrigin: true })],
  front: [
    actor('nai', [-152, -212]),
    actor('fang', [8, -206], { scale: 0.56 }),
    sprite('bus=bus', { at: [900, -262] }),
  ],
  things: {
    1: { at: [0, -92], z: -3 },
    2: [-318, -338],
    3: { at: [0, 170], z: -2 },
    4: { at: [-300, -96], z: -3 },
    5: [312, -338],
    6: [-180, -338],
    7: [60, -338],
    8: { at: [152, -212], z: 3 },
    9: { at: [300, -98], z: -3 },
    10: { at: [318, 120], z: -1 },
  },
  figures: ['8', '8new'],
});
