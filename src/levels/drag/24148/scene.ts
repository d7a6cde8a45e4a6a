import { actor, node, sprite, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24148,
  level,
  texts,
  token: 'token',
  innocent: [
    thing('patch', [-136, -12], [70, 60]),
    thing('rat', [-40, 216]),
    node('wife', { at: [-8, -70], size: [90, 130] }),
    node('groom', { at: [110, -70], size: [90, 130] }),
  ],
  scenery: [
    standing('ladder', [300, -170]),
    actor('bride', [300, 20], { scale: 0.66 }),
    sprite('fog=fog', { at: [0, -70], ownOrigin: true, opacity: 196 }),
    standing('mast', [46, -200]),
    actor('cap', [-150, -262], { scale: 0.8 }),
    actor('ma', [-8, -268], { scale: 0.78 }),
    actor('son', [106, -262], { scale: 0.76 }),
  ],
  front: [sprite('surf=surf', { at: [-500, -306], ownOrigin: true }), sprite('gift=gift', { at: [30, -162] })],
  things: {
    1: { at: [-20, -330], z: -3 },
    2: { at: [-286, -186], scale: 1.05 },
    3: { at: [-92, -48], scale: 0.8 },
    4: { at: [-150, 40], z: 3, scale: 0.92 },
    5: { at: [46, 76], scale: 1.2 },
    6: { at: [-236, -106], scale: 0.9 },
    7: { at: [-176, -190], z: 1 },
    8: { at: [118, 264], z: -1, scale: 1.1 },
    9: { at: [150, -194], scale: 1.06, z: 1 },
    10: { at: [202, 110], z: -1, scale: 1.12 },
  },
});
