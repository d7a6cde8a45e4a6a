import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24146,
  level,
  texts,
  token: 'token',
  front: [actor('wife', [-178, -206], { scale: 0.64, active: false })],
  innocent: [actor('ye', [-62, -206], { scale: 0.66 }), actor('boss', [62, -206], { scale: 0.66 })],
  things: {
    1: [-300, -338],
    2: { at: [-292, 252], scale: 0.9 },
    3: [-195, 150],
    4: [-170, -338],
    5: [306, 150],
    6: [190, -338],
    7: { at: [-292, 150], scale: 0.9 },
    8: { at: [306, 252], scale: 0.9 },
    9: [66, -338],
    10: { at: [199, 150], scale: 0.9 },
    11: [-48, -338],
    12: [-195, 252],
    13: { at: [310, -338], to: [298, -338] },
  },
});
