import { actor, node, pileScene, standing, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pileScene({
  id: -22755,
  level,
  texts,
  outlines: true,
  alive: true,
  equal: [[29, 30, 31]],
  innocent: [thing('rock', [350, -118])],
  front: [
    node(
      'after',
      { active: false, z: 30 },
      thing('empty', [0, 0], { size: [1000, 1750] }),
      standing('cheers', [0, 110]),
      standing('lastStone', [0, -330]),
      actor('grandpa', [-296, -290], { scale: 0.62 }),
      actor('yanLi', [286, -290], { scale: 0.62 }),
      actor('grandma', [-200, -420], { scale: 0.66 }),
      actor('chengNuo', [206, -420], { scale: 0.66 }),
    ),
  ],
  pieces: {
    1: { at: [-182, 30], z: 0 },
    2: { at: [-76, 26], z: 0 },
    3: { at: [60, 24], z: 0 },
    4: { at: [154, 30], z: 0 },
    5: { at: [246, 30], z: 0 },
    6: [164, 240],
    7: { at: [116, -134], z: 2 },
    8: [-330, 126],
    9: [-190, 290],
    10: { at: [-328, -96], z: 1 },
    11: [318, 252],
    12: [334, 116],
    29: { at: [282, -144], z: 2 },
    30: { at: [-46, -146], z: 2 },
    31: { at: [-222, -144], z: 2 },
  },
});
