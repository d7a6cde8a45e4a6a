import { actor, node, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24147,
  level,
  texts,
  token: 'token',
  scenery: [
    actor('nai', [0, -212], { scale: 0.74 }),
    node('feet', { at: [0, -226], size: [130, 80] }),
    actor('nuo', [-214, -206], { scale: 0.66 }),
    sprite('stool=stool', { at: [134, -212], ownOrigin: true }),
  ],
  front: [sprite('pen1=pen1', { at: [222, 78] })],
  things: {
    1: [-314, 54],
    3: [318, -100],
    4: [-300, -338],
    5: [-120, -338],
    6: [-104, 12],
    7: [-196, 190],
    8: [62, -338],
    9: [238, -338],
  },
});
