import { actor, pileScene, sprite } from '../../../common/drag/index.ts';
import { button } from '../../../engine/parts/prefabs.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pileScene({
  id: -22517,
  level,
  texts,
  outlines: true,
  equal: [['y1', 'y2', 'y3', 'y4']],
  pile: [0, -386],
  scenery: [
    sprite('car=che', { at: [0, 110] }),
    button('9', { at: [-18, 12], size: [250, 92], press: 'none' }, sprite('eggBox=inside'), sprite('eggLid=lid')),
    button('12', { at: [286, 106], size: [106, 104], press: 'none' }, sprite('pouch=inside'), sprite('pouchShut=lid')),
    sprite('full=24', { at: [306, 428], angle: -8, active: false }),
    actor('yanLi', [286, -456], { scale: 0.66 }),
    actor('chengNuo', [-286, -262], { scale: 0.5, active: false }),
  ],
  pieces: {
    16: [-284, 226],
    18: [190, 222],
    19: { at: [-276, 332], z: 1 },
    20: [-290, 110],
    21: [-182, 108],
    25: [-66, 112],
    27: [-176, 222],
    30: [52, 108],
    31: [-160, 334],
    32: [286, 330],
    33: [168, 108],
    34: { at: [292, 224], z: 2 },
    35: [-246, 10],
    h1: {},
    h2: [78, 224],
    c15: { at: [-10, 330], turns: true },
    c23: { at: [-50, 224], turns: true },
    c26: { at: [162, 332], turns: true },
    y1: { at: [-90, 22], z: 3 },
    y2: { at: [-42, 22], z: 3 },
    y3: { at: [6, 22], z: 3 },
    y4: { at: [54, 22], z: 3 },
    s1: { at: [264, 112], z: 3 },
    s2: { at: [306, 112], z: 3 },
  },
});
