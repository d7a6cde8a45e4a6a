import { actor, lastScene, screenSpot, sprite, standing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23830,
  level,
  texts,
  token: 'token',
  scenery: [standing('far', [-304, 288], { scale: 0.6 })],
  innocent: [sprite('sun=sun', { at: [268, 352] }), standing('bowl', [66, -226])],
  things: {
    1: [-262, -322],
    2: [-176, 303],
    3: [-196, -318],
    4: { at: [286, -212], scale: 0.9 },
    5: [160, 303],
    6: [-72, -322],
    7: { at: [-290, -200], scale: 0.8 },
    8: [4, 303],
    9: [92, -322],
    10: { at: [298, -70], z: -1 },
    11: [240, -318],
    12: { at: [-142, 104], z: -1 },
    13: { at: [-146, -208], scale: 0.6 },
    14: { at: [146, -122], scale: 0.62 },
    15: { at: [-10, -176], scale: 0.7 },
  },
  figures: ['13', '13new', '14', '14new', '15', '15new'],
  above: [
    lastScene(
      'feast',
      actor('pupil', screenSpot(500, 1270), { scale: 1 }),
      actor('hero', screenSpot(282, 1330), { scale: 1.12 }),
      actor('foe', screenSpot(718, 1330), { scale: 1.12 }),
      standing('board', screenSpot(500, 1170)),
    ),
  ],
});
