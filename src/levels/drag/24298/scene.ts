import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24298,
  level,
  texts,
  token: 'token',
  scenery: [
    sprite('next=next', { at: [-296, -96], scale: 0.62, ownOrigin: true }),
    actor('nai', [-70, -120], { scale: 0.66 }),
    actor('ye', [70, -120], { scale: 0.66 }),
    sprite('counter=counter', { at: [0, -214], ownOrigin: true }),
  ],
  front: [sprite('queue=queue', { at: [0, -340], ownOrigin: true, active: false })],
  things: {
    1: [296, -200],
    2: [-110, -98],
    3: { at: [0, 110], z: -1 },
    4: [4, -98],
    5: [-290, -338],
    6: [112, -98],
    7: [-70, -338],
    8: [88, -338],
    9: [270, -338],
  },
});
