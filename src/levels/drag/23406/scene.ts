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
    sprite('cloud=cloud', { at: [330, 424], scale: 0.5 }),
    sprite('again=again', { at: [0, -428], ownOrigin: true, active: false }),
    sprite('horn=horn', { at: [290, -76] }),
  ],
  pieces: {
    1: eaves(1, 1),
    2: { at: eaves(2, 1), turns: true },
    3: { at: eaves(3, 1), turns: true },
    4: { at: eaves(4, 1), turns: true },
    5: { at: eaves(5, 1), turns: true },
    6: eaves(1, 2),
    7: eaves(2, 2),
    8: { at: eaves(3, 2), turns: true },
    9: { at: eaves(4, 2), turns: true },
    10: eaves(5, 2),
    11: eaves(1, 3),
    12: { at: eaves(2, 3), turns: true },
    13: { at: eaves(3, 3), turns: true },
    14: eaves(4, 3),
    15: { at: [216, -186], turns: true },
  },
});
