import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const painted = (name: string) => sprite(`${name}=${name}`, { at: [0, 0], ownOrigin: true });

export default tokenScene({
  id: -23683,
  level,
  texts,
  token: 'token',
  scenery: [painted('post'), painted('boards')],
  innocent: [actor('guo', [66, -180], { scale: 0.62 }), sprite('stool=stool', { at: [168, -176], ownOrigin: true })],
  front: [
    sprite('topMark=topMark', { at: [66, 222], ownOrigin: true, active: false }),
    actor('eldest', [66, -176], { scale: 1.1, active: false }),
  ],
  things: {
    1: { at: [-318, -116], scale: 0.76, to: [-300, -96] },
    2: { at: [-52, -150], scale: 0.7, to: [-66, -226] },
    3: { at: [-136, -116], scale: 0.74, to: [-110, -84] },
    4: { at: [-228, -140], scale: 0.76, to: [-216, -214] },
    5: [-108, -338],
    6: [-304, -338],
    7: [-206, -338],
    8: [196, 182],
    9: [316, 182],
    10: [62, -338],
    11: [196, 42],
    12: [316, 42],
    13: [258, -300],
  },
  figures: ['1', '1new', '2', '2new', '3', '3new', '4', '4new', '5', '5new'],
});
