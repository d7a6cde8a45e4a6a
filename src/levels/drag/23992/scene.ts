import { actor, lastScene, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23992,
  level,
  texts,
  token: 'token',
  scenery: [sprite('ladder=ladder', { at: [344, -90], ownOrigin: true, scale: 0.9 })],
  innocent: [
    sprite('moon=moon', { at: [20, 364], z: -2 }),
    actor('nai', [60, -96], { scale: 0.74, z: -1 }),
    actor('guo', [-70, -190], { scale: 0.86, z: -1 }),
    sprite('jar=jar', { at: [0, -340], ownOrigin: true, z: 2 }),
    sprite('cat=cat', { at: [54, -34], ownOrigin: true, scale: 0.9, z: 3 }),
  ],
  // Two have climbed the roof, four stand at the wall, four next to the jar; the outer ones hold their bowls out before the others.
  things: {
    1: { at: [-320, -90], scale: 0.66 },
    2: { at: [240, 218], scale: 0.56 },
    3: { at: [310, -90], scale: 0.66 },
    4: { at: [-246, 218], scale: 0.56 },
    5: { at: [-206, -340], scale: 0.74 },
    6: { at: [-206, -100], scale: 0.66, z: -0.5 },
    7: { at: [196, -100], scale: 0.66, z: -0.5 },
    8: { at: [-326, -336], scale: 0.74, z: 1 },
    9: { at: [208, -340], scale: 0.74 },
    10: { at: [326, -336], scale: 0.74, z: 1 },
  },
  figures: 'all',
  above: [
    lastScene(
      'morning',
      actor('server', screenSpot(694, 1350), { scale: 0.84 }),
      actor('rider', screenSpot(496, 1000), { scale: 1, by: 'lap' }),
    ),
  ],
});
