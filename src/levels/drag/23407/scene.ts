import { actor, lastScene, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23407,
  level,
  texts,
  token: 'token',
  innocent: [
    actor('fang', [66, -130], { scale: 0.52 }),
    actor('sweeper', [-92, -128], { scale: 0.44 }),
    sprite('well=well', { at: [206, -150], ownOrigin: true, scale: 0.8 }),
  ],
  things: {
    1: { at: [-270, -316], scale: 0.9 },
    2: { at: [-190, -120], scale: 1.1, z: -1 },
    3: { at: [0, 150], z: -2 },
    4: { at: [-136, -226], scale: 0.8 },
    5: { at: [330, -34], scale: 0.76, z: -1 },
    6: { at: [-312, 78], to: [-312, -6], scale: 0.82, z: -1 },
    7: { at: [122, -240], scale: 0.9 },
    8: { at: [296, -170], scale: 0.74 },
    9: { at: [310, -336], scale: 0.76, z: 1 },
    10: { at: [-306, -190], scale: 0.8 },
    11: { at: [184, -336], scale: 0.86, z: 1 },
    12: { at: [-20, -338], scale: 0.94, z: 1 },
  },
  figures: ['4'],
  above: [
    lastScene(
      'dusk',
      sprite('3new=gallery', { at: screenSpot(500, 730), ownOrigin: true }),
      sprite('2new=tower', { at: screenSpot(260, 1000), ownOrigin: true }),
      sprite('universe=universe', { at: screenSpot(500, 1252), ownOrigin: true }),
      sprite('endPost=endPost', { at: screenSpot(236, 1236), ownOrigin: true, scale: 1.25 }),
      sprite('chair=chair', { at: screenSpot(440, 1236), ownOrigin: true, scale: 1.7 }),
      actor('last', screenSpot(440, 1256), { scale: 1.05 }),
      actor('bills', screenSpot(694, 1226)),
      sprite('4new=beast', { at: screenSpot(822, 1240), ownOrigin: true, scale: 0.6 }),
    ),
  ],
});
