import { actor, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const shelf = (column: number, y: number): XY => [(column - 3) * 138, y];

export default pileScene({
  id: -22756,
  level,
  texts,
  outlines: true,
  scenery: [
    sprite('tea=tea', { at: [40, -196], active: false }),
    actor('thief', [-300, -240], { scale: 0.4 }),
    actor('ghost', [-52, -252], { scale: 0.4, active: false }),
  ],
  pieces: {
    1: shelf(1, 290),
    2: shelf(2, 284),
    3: shelf(3, 280),
    4: shelf(4, 280),
    5: shelf(5, 280),
    6: shelf(1, 118),
    7: shelf(2, 126),
    8: shelf(3, 124),
    9: shelf(4, 118),
    10: shelf(5, 128),
    11: shelf(1, -38),
    12: shelf(2, -32),
    13: shelf(3, -48),
    14: shelf(4, -36),
    15: shelf(5, -38),
  },
});
