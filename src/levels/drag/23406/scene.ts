import { pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const eaves = (column: number, row: number): XY => [(column - 3) * 142, 346 - row * 142];

export default pileScene({
  id: -23406,
  level,
  texts,
  outlines: true,
  scenery: [
    sprite('sun=sun', { at: [120, 410], active: false }),
    sprite('cloud=cloud', { at: [190, 404] }),
    sprite('horn=horn', { at: [290, -76] }),
  ],
  pieces: {
    1: eaves(1, 1),
    2: eaves(2, 1),
    3: eaves(3, 1),
    4: eaves(4, 1),
    5: eaves(5, 1),
    6: eaves(1, 2),
    7: eaves(2, 2),
    8: eaves(3, 2),
    9: eaves(4, 2),
    10: eaves(5, 2),
    11: eaves(1, 3),
    12: eaves(2, 3),
    13: eaves(3, 3),
    14: eaves(4, 3),
    15: { at: [216, -186], turns: true },
  },
});
