import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23684,
  level,
  texts,
  token: 'token',
  scenery: [actor('ye', [-24, -204], { scale: 0.72 }), actor('grad', [-24, -204], { scale: 0.72, active: false })],
  innocent: [actor('nuo', [96, -200], { scale: 0.68 })],
  things: {
    1: { at: [-256, 116], scale: 0.8 },
    2: [-300, -10],
    3: [-190, -10],
    4: [190, 148],
    5: { at: [296, -200], to: [256, -200] },
    6: [296, 148],
    7: [-60, -338],
    8: [-180, -338],
    9: [60, -338],
    10: [200, 296],
    11: [228, -338],
  },
});
