import { actor, lastScene, node, screenSpot, sprite, standing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23830,
  level,
  texts,
  token: 'token',
  scenery: [standing('desk', [26, -352])],
  innocent: [
    sprite('sun=sun', { at: [300, 376] }),
    standing('bowl', [24, -250]),
    // Whoever holds a clock out to the enemy, on his peak or on the roof.
    node('rival', { at: [-272, 250], size: [170, 380], z: -3 }),
    node('mast', { at: [140, 330], size: [110, 150], z: -3, active: false }),
  ],
  // Well and target, the boy on his posts; the hero before his door; his wife at the stove, the horse behind her.
  things: {
    1: { at: [-92, -206], z: 1 },
    2: [-42, 262],
    3: { at: [-44, -266], scale: 0.74, z: 2 },
    4: { at: [290, -90], z: -1 },
    5: { at: [252, 52], scale: 0.62, z: -0.5 },
    6: { at: [262, -316], z: 2 },
    7: { at: [-300, -150], scale: 0.8, z: -1 },
    8: { at: [152, 88], z: -1 },
    9: { at: [-222, -326], z: 1 },
    10: { at: [-140, -50], z: -2 },
    11: { at: [94, -266], scale: 0.74, z: 2 },
    12: { at: [-28, 78], z: -1 },
    13: { at: [-222, -244], scale: 0.6, z: 2 },
    14: { at: [190, -214], scale: 0.68 },
    15: { at: [44, -236], scale: 0.82 },
  },
  front: [node('ridge', { at: [88, 262], size: [440, 190] }), standing('far', [-292, 66], { scale: 1.5 })],
  figures: ['13', '13new', '14', '14new', '15', '15new'],
  above: [
    lastScene(
      'feast',
      actor('pupil', screenSpot(500, 1284), { scale: 1.12 }),
      actor('hero', screenSpot(276, 1336), { scale: 1.16 }),
      actor('foe', screenSpot(724, 1336), { scale: 1.16 }),
      standing('board', screenSpot(500, 1170)),
    ),
  ],
});
