import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24112,
  level,
  texts,
  token: 'token',
  scenery: [actor('ye', [-40, -206], { scale: 0.72 }), actor('nuo', [78, -206], { scale: 0.68 })],
  front: [sprite('feet=feet', { at: [-40, -238], ownOrigin: true, active: false })],
  things: {
    1: [316, 96],
    2: [-300, -338],
    3: [-10, -338],
    4: [0, 150],
    5: [182, -338],
    6: [-250, -36],
    7: [196, 26],
    8: [196, 240],
    9: [-110, 190],
    10: [306, -338],
  },
});
