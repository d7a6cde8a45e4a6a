/*
 * Places the pictures of the pirate ship for tokenScene, together with the level and its texts.
 * Positions count from the middle with y growing upwards, the reverse of the drawings. The
 * numbered things are those with two pictures; the rest is scenery, foreground or the closing
 * wedding.
 */
import { actor, lastScene, node, sprite, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The boxes wife and groom stand at the same x as ma and son, 74 and 186, so move them in pairs.
 */
export default tokenScene({
  id: -24148,
  level,
  texts,
  token: 'token',
  innocent: [
    thing('patch', [-100, 92], [90, 70]),
    thing('rat', [40, 216]),
    node('wife', { at: [74, -70], size: [90, 130] }),
    node('groom', { at: [186, -70], size: [90, 130] }),
  ],
  scenery: [
    sprite('aim=aim', { at: [0, 0], ownOrigin: true, active: false }),
    standing('ladder', [300, -170]),
    actor('bride', [304, 128], { scale: 0.66 }),
    sprite('fog=fog', { at: [0, -70], ownOrigin: true, opacity: 232 }),
    standing('mast', [116, -200]),
    actor('ma', [74, -268], { scale: 0.7 }),
    actor('son', [186, -262], { scale: 0.7 }),
    actor('cap', [-120, -290], { scale: 1.15 }),
  ],
  front: [sprite('surf=surf', { at: [-500, -306], ownOrigin: true }), sprite('gift=gift', { at: [96, -166] })],
  above: [lastScene('wedding')],
  things: {
    1: { at: [-20, -330], z: -3 },
    2: { at: [-286, -186], scale: 1.1 },
    3: { at: [-30, 20], scale: 1 },
    4: { at: [-120, 132], z: 3, scale: 1.3 },
    5: { at: [116, 26], scale: 1.1 },
    6: { at: [-256, -72], scale: 1.15 },
    7: { at: [-130, -200], z: 1, scale: 1.15 },
    8: { at: [182, 250], z: -1, scale: 1 },
    9: { at: [236, -194], scale: 1.06, z: 1 },
    10: { at: [262, 110], z: -1, scale: 1.12 },
  },
});
