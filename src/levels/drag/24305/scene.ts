import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24305,
  level,
  texts,
  token: 'token',
  scenery: [
    sprite('strings=strings', { at: [0, 0], ownOrigin: true }),
    actor('giant', [0, -322], { scale: 1.62 }),
    actor('rest', [0, -322], { scale: 1.5, active: false }),
    sprite('deck=deck', { at: [0, 392] }),
    sprite('folk=folk', { at: [-172, -216], ownOrigin: true }),
  ],
  things: {
    1: { at: [-318, -70], z: 1 },
    2: [-250, -338],
    3: { at: [0, -344], z: 4 },
    4: { at: [0, -74], z: 4 },
    5: [288, -338],
    6: { at: [-306, 60], z: 1 },
    7: { at: [146, 140], z: 4 },
    8: { at: [-110, -338], z: 2 },
    9: { at: [0, 66], z: 4, to: [22, -58] },
    10: [292, -206],
    11: { at: [-230, -206], z: 1 },
    12: { at: [176, -338], z: 1 },
    13: { at: [262, 100], z: 1 },
    14: { at: [218, -76], z: 1 },
  },
});
