import { actor, node, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Both stay where they are when the house leaves. */
const POSTMAN = [322, -184] as const;
const DUCK = [226, -318] as const;

export default tokenScene({
  id: -23831,
  level,
  texts,
  token: 'token',
  scenery: [
    sprite('sunny=sunny', { size: [1000, 1750], active: false }),
    sprite('mat=mat', { at: [318, -186], scale: 0.62 }),
    node(
      'house',
      {},
      sprite('hull=hull', { at: [-50, -190], ownOrigin: true }),
      sprite('ship=ship', { at: [-50, -190], ownOrigin: true, active: false }),
      sprite('inside=inside', { at: [-96, -180], ownOrigin: true }),
      sprite('dry=dry', { at: [-96, -180], ownOrigin: true, active: false }),
      actor('sailor', [172, -190], { scale: 0.56 }),
    ),
  ],
  innocent: [actor('postman', POSTMAN, { scale: 0.6, z: 3 }), sprite('duck=duck', { at: DUCK, z: 3 })],
  front: [
    actor('postman=waits', POSTMAN, { scale: 0.6, active: false }),
    sprite('duck=drake', { at: DUCK, active: false }),
  ],
  things: {
    1: { at: [-96, 62], z: -1 },
    2: { at: [-222, -20], scale: 0.72, z: 1 },
    3: { at: [26, 128], to: [46, 70], scale: 0.86, z: 0 },
    4: { at: [-190, -196], scale: 1.1, z: 4 },
    5: { at: [246, -226], z: 4 },
    6: { at: [-318, -190], z: -2 },
    7: { at: [-308, -194], scale: 0.6, z: 2 },
    8: { at: [-180, 150], to: [-318, 26], scale: 0.7, z: 0 },
    9: { at: [212, -154], scale: 0.74, z: 3 },
    10: { at: [126, 18], scale: 0.8, z: 1 },
    11: { at: [28, -30], scale: 0.66, z: 1 },
    12: { at: [-160, -172], scale: 0.72, z: 2 },
    13: { at: [10, -172], scale: 0.66, z: 2 },
    14: { at: [-100, -8], scale: 0.84, z: 1 },
    15: { at: [330, -300], to: [190, -300], scale: 0.7, z: 4 },
  },
});
