import { lastPicture, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const cot = (column: number, row: number): XY => [(column - 3) * 142, 326 - row * 134];

export default pileScene({
  id: -22825,
  level,
  texts,
  above: [lastPicture('teach', -306)],
  outlines: true,
  alive: true,
  equal: [[52, 53, 54]],
  scenery: [
    sprite('doll=doll', { at: [298, 356] }),
    sprite('blind=blind', { at: [298, 362] }),
    sprite('wave=wave', { at: [226, 404], active: false }),
    sprite('family=family', { at: [-76, 306], ownOrigin: true }),
    sprite('cots=cots', { at: [0, 36] }),
  ],
  pieces: {
    1: cot(1, 1),
    2: cot(2, 1),
    52: cot(3, 1),
    3: cot(4, 1),
    4: cot(5, 1),
    5: cot(1, 2),
    6: cot(2, 2),
    7: cot(3, 2),
    53: cot(4, 2),
    8: cot(5, 2),
    54: cot(1, 3),
    9: cot(2, 3),
    10: cot(3, 3),
    11: cot(4, 3),
    12: cot(5, 3),
  },
});
