import { actor, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Tubs stand in three rows of five. */
const tub = (column: number, row: number): XY => [(column - 3) * 142, 392 - row * 150];

export default pileScene({
  id: -22522,
  level,
  texts,
  outlines: true,
  equal: [[48, 49, 50]],
  scenery: [actor('owner', [0, -46], { scale: 0.9 }), sprite('stand=stand', { at: [0, 92] })],
  front: [sprite('notice=notice', { at: [0, -352], active: false, z: 30 })],
  pieces: {
    51: tub(1, 1),
    48: tub(2, 1),
    52: tub(4, 1),
    53: tub(5, 1),
    54: tub(1, 2),
    55: tub(2, 2),
    49: tub(3, 2),
    56: tub(4, 2),
    57: tub(5, 2),
    58: tub(1, 3),
    59: tub(2, 3),
    60: tub(3, 3),
    61: tub(4, 3),
    50: tub(5, 3),
    62: { at: [0, -196], from: [20, -348] },
  },
});
