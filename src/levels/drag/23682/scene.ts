import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23682,
  level,
  texts,
  token: 'token',
  scenery: [
    sprite('dawn=dawn', { size: [1000, 1750], active: false }),
    actor('guo', [-14, -208], { scale: 0.68 }),
    actor('glad', [-14, -208], { scale: 0.68, active: false }),
  ],
  front: [sprite('marked=marked', { at: [92, -86], active: false })],
  things: {
    1: [296, -338],
    2: [-196, -338],
    3: [238, -14],
    4: [-262, -170],
    5: [330, -170],
    6: [140, -14],
    7: [70, -338],
    8: [289, 288],
    9: [190, -338],
    10: [-110, -338],
    11: { at: [-140, -14], to: [58, -14], scale: 0.9 },
    12: [196, -190],
    14: { at: [-312, -338], scale: 0.62 },
  },
  figures: ['14'],
});
