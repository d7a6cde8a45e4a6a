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
    1: { at: [-296, -112], scale: 0.76, to: [-284, -96] },
    2: { at: [-46, -164], scale: 0.72, to: [-76, -246] },
    3: { at: [-130, -104], scale: 0.72, to: [-122, -88] },
    4: { at: [-206, -206], scale: 0.84, to: [-244, -238] },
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
