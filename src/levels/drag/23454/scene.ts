import { actor, node, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23454,
  level,
  texts,
  token: 'token',
  scenery: [
    actor('mum', [0, 172], { scale: 0.98, by: 'lap', active: false }),
    thing('stubs', [0, 254], { active: false }),
  ],
  innocent: [thing('seat', [0, 176]), thing('piggy', [184, 206]), node('son', { at: [-40, -150], size: [90, 190] })],
  front: [actor('clown', [-40, -268], { scale: 0.7 })],
  things: {
    1: [66, -338],
    2: { at: [-300, -338], scale: 0.9 },
    3: { at: [256, -102], scale: 1.25 },
    4: [-238, -196],
    5: [-156, -120],
    6: [326, -232],
    7: [170, -236],
    8: [-180, -338],
    9: [-70, -338],
    10: [182, -338],
    11: [-316, -96],
    12: [298, -338],
    13: [262, 196],
    14: { at: [0, -94], scale: 1.12 },
  },
  figures: ['2new'],
});
