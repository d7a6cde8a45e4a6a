/*
 * Places the pictures of the level by name and joins them to its rules and texts through
 * `tokenScene`. The last scene, `dive`, is the one that `closing` in index.ts cuts to.
 */
import { actor, lastScene, node, on, screenSpot, sprite, standing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Several values are tied to index.ts. `mouth` sits at 96, -46, the point to which the burp rule
 * moves the buoy. `ring=buoy` shows the picture `ring` under the name `buoy`, which the rules use.
 * `shoes` shares place and scale with 7, whose run hides them.
 */
export default tokenScene({
  id: -23854,
  level,
  texts,
  token: 'token',
  scenery: [standing('deck', [-130, 72]), standing('shoes', [-290, 60], { scale: 0.56 })],
  innocent: [
    actor('li', [306, 28], { scale: 0.76 }),
    actor('son', [176, 28], { scale: 0.76 }),
    standing('gull', [8, 212], { scale: 0.66 }),
    standing('fish', [128, 96], { z: 4 }),
    sprite('ring=buoy', { at: [-326, 6], z: 3 }),
  ],
  things: {
    1: { at: [-134, -240], z: -1 },
    2: { at: [-130, 234], z: -1 },
    3: { at: [258, 166], scale: 0.72, z: 3 },
    4: { at: [-86, 122], scale: 0.62, z: 2 },
    5: { at: [-28, 122], scale: 0.62, z: 2 },
    6: { at: [42, 68], z: 2 },
    7: { at: [-290, 60], scale: 0.56 },
    8: { at: [292, 318], z: -1, scale: 0.8 },
    9: { at: [-194, 60], scale: 0.56 },
    10: [272, -160],
    11: { at: [-140, 190], scale: 0.6, z: 3 },
    12: { at: [242, 50], z: 4, scale: 0.8 },
  },
  front: [node('mouth', { at: [96, -46], size: [120, 90] })],
  figures: ['7', '9', '9new'],
  tokens: 1,
  above: [
    lastScene(
      'dive',
      standing('steed', screenSpot(492, 1060)),
      actor('bride', screenSpot(350, 934), { by: 'lap', scale: 1.2 }),
      actor('groom', screenSpot(640, 934), { by: 'lap', scale: 1.2 }),
      standing('tail', screenSpot(644, 926), { scale: 1.3, angle: 7 }),
      standing('his', on('groom', 'face'), { scale: 1.36 }),
      standing('hers', on('bride', 'face'), { scale: 1.3 }),
      standing('clonk', screenSpot(488, 650)),
    ),
  ],
});
