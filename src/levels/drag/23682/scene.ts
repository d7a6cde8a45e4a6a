import { actor, lastScene, screenSpot, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23682,
  level,
  texts,
  token: 'token',
  innocent: [actor('guo', [34, -150], { scale: 0.8 }), thing('stone', [-118, -312])],
  things: {
    1: { at: [6, -334], scale: 1.24 },
    2: [-262, 12],
    3: [-70, 146],
    4: [-292, -334],
    5: { at: [172, -322], scale: 0.9 },
    6: [104, 60],
    7: [236, 14],
    8: [270, 318],
    9: { at: [10, -116], scale: 0.7, z: 3 },
    10: [-184, -320],
    11: { at: [180, -148], to: [-156, -100], scale: 0.56, z: 3 },
    12: { at: [296, -300], scale: 1.3 },
    14: { at: [-14, -206], scale: 0.94 },
  },
  figures: ['14'],
  above: [lastScene('excursion', actor('teacher', screenSpot(816, 1326), { scale: 1 }))],
});
