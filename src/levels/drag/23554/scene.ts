import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23554,
  level,
  texts,
  token: 'token',
  scenery: [sprite('props=props', { at: [0, 0], ownOrigin: true }), actor('boy', [-146, -216], { scale: 0.6 })],
  front: [
    actor('calm', [-146, -216], { scale: 0.6, active: false }),
    actor('girl', [-40, -216], { scale: 0.6, active: false }),
    sprite('half=half', { at: [96, 124], ownOrigin: true, active: false }),
  ],
  things: {
    1: [-282, -338],
    2: [-276, -166],
    3: [110, -338],
    4: [282, -196],
    5: [-30, -338],
    6: [62, -96],
    7: { at: [-280, 262], scale: 0.9 },
    8: [-166, -338],
    9: [262, 236],
    10: [260, -338],
    11: [-16, 124],
  },
});
