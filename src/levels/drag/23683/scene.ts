import { actor, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23683,
  level,
  texts,
  token: 'token',
  innocent: [actor('guo', [0, -214], { scale: 0.64 })],
  things: {
    1: { at: [-314, -104], scale: 0.62 },
    2: { at: [-196, -104], scale: 0.62 },
    3: { at: [194, -104], scale: 0.62 },
    4: { at: [314, -104], scale: 0.62 },
    5: [-108, -338],
    6: [-304, -338],
    7: [-206, -338],
    8: [-52, 66],
    9: [60, 66],
    10: [62, -338],
    11: [158, 66],
    12: [-160, 66],
    13: [248, -338],
  },
  figures: ['1', '1new', '2', '2new', '3', '3new', '4', '4new', '5', '5new'],
});
