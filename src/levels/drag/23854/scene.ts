import { actor, lastScene, node, on, screenSpot, sprite, standing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23854,
  level,
  texts,
  token: 'token',
  scenery: [standing('deck', [-130, 72]), standing('shoes', [-290, 60], { scale: 0.56 })],
  innocent: [
    actor('li', [316, 28], { scale: 0.6 }),
    actor('son', [192, 28], { scale: 0.6 }),
    standing('gull', [8, 212], { scale: 0.66 }),
    standing('fish', [154, 76], { z: 4 }),
    sprite('ring=buoy', { at: [-326, 6], z: 3 }),
  ],
  things: {
    1: { at: [-134, -240], z: -1 },
    2: { at: [-130, 234], z: -1 },
    3: { at: [262, 150], scale: 0.6, z: 3 },
    4: { at: [-86, 122], scale: 0.62, z: 2 },
    5: { at: [-28, 122], scale: 0.62, z: 2 },
    6: { at: [70, 68], z: 2 },
    7: { at: [-290, 60], scale: 0.56 },
    8: { at: [300, 210], z: -1 },
    9: { at: [-194, 60], scale: 0.56 },
    10: [272, -160],
    11: { at: [-140, 190], scale: 0.6, z: 3 },
    12: { at: [252, 50], z: 4, scale: 0.8 },
  },
  front: [node('mouth', { at: [96, -46], size: [120, 90] })],
  figures: ['7', '9', '9new'],
  tokens: 1,
  above: [
    lastScene(
      'dive',
      standing('steed', screenSpot(440, 900)),
      actor('thrown', screenSpot(632, 630), { scale: 0.5 }),
      actor('groom', screenSpot(452, 790), { by: 'lap', scale: 0.9 }),
      standing('tail', screenSpot(452, 790), { scale: 0.9 }),
      standing('his', on('groom', 'face')),
      actor('bride', screenSpot(260, 790), { by: 'lap', scale: 0.9 }),
      standing('hers', on('bride', 'face')),
      standing('home', screenSpot(410, 1180)),
    ),
  ],
});
