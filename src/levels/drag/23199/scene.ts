import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23199,
  level,
  texts,
  token: 'token',
  scenery: [
    actor('boss', [-190, -170], { scale: 0.76 }),
    sprite('cash=cash', { at: [0, 262], active: false }),
    actor('nuo', [196, -176], { scale: 0.72 }),
    sprite('table=table', { at: [0, -290], ownOrigin: true }),
  ],
  front: [sprite('bread=bread', { at: [0, -20], active: false })],
  things: {
    1: [-60, -140],
    2: [-150, -340],
    3: [312, 40],
    4: [-320, -338],
    5: [60, -140],
    6: [70, -340],
    7: [-286, 110],
    8: [312, -338],
    9: [140, -140],
  },
});
