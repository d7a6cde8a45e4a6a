import { actor, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const sky = (column: number, row: number): XY => [(column - 3) * 126 - 38, 508 - row * 142 + (column % 2) * 14];

export default pileScene({
  id: -22757,
  level,
  texts,
  outlines: true,
  alive: true,
  scenery: [
    sprite('ladder=ladder', { at: [338, -120] }),
    actor('master', [318, -226], { scale: 0.46 }),
    sprite('window=window', { at: [-40, -346], active: false }),
  ],
  pieces: {
    1: sky(1, 1),
    2: sky(2, 1),
    3: sky(3, 1),
    4: sky(4, 1),
    5: sky(5, 1),
    6: sky(1, 2),
    7: sky(2, 2),
    8: sky(3, 2),
    9: sky(4, 2),
    10: sky(5, 2),
    11: sky(1, 3),
    12: sky(2, 3),
    13: sky(3, 3),
    14: sky(4, 3),
    15: sky(1, 4),
  },
});
