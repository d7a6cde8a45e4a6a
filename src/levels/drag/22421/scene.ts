import { pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Pairs of pegs on two lines. */
const pegs = (id: number, column: number, row: number): [number, XY][] => [
  [id, [(column - 2) * 236 - 48, 468 - row * 240]],
  [id + 1, [(column - 2) * 236 + 48, 468 - row * 240]],
];

export default pileScene({
  id: -22421,
  level,
  texts,
  outlines: true,
  alive: true,
  equal: Object.values(level.groups),
  pile: [0, -370],
  scenery: [sprite('hand=hand', { at: [236, -196], active: false })],
  pieces: Object.fromEntries([
    ...pegs(11, 1, 1),
    ...pegs(31, 2, 1),
    ...pegs(41, 3, 1),
    ...pegs(71, 1, 2),
    ...pegs(81, 2, 2),
    ...pegs(91, 3, 2),
  ]),
});
