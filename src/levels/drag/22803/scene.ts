import { actor, pileScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pileScene({
  id: -22803,
  level,
  texts,
  outlines: true,
  pile: [0, -388],
  scenery: [
    sprite('shaft=shaft', { at: [-196, -112], ownOrigin: true }),
    sprite('shut=ro', { at: [-196, -112], ownOrigin: true }),
    sprite('cow=cow', { at: [-190, 12], active: false }),
    sprite('panel=panel', { at: [188, 146] }),
    actor('grandpa', [284, -452], { scale: 0.76 }),
  ],
  front: [
    actor('niu', [-196, -122], { active: false }),
    actor('yan', [-190, 20], { active: false }),
    sprite('spark=21', { at: [188, 200], active: false }),
  ],
  pieces: {
    1: [92, 280],
    2: [202, 288],
    3: [300, 274],
    4: [88, 182],
    5: [194, 188],
    9: [194, 84],
    7: [88, 80],
    8: [292, 180],
    10: [292, 80],
    6: [190, -14],
  },
});
