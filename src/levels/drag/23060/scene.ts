import { firstPicture, missing, sprite, stripScene, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Owner and dog of each pair, as they stand along the lake. */
const PAIRS = [
  [1, 17],
  [2, 18],
  [3, 19],
  [4, 20],
  [5, 21],
  [6, 22],
  [30, 16],
  [7, 23],
  [8, 24],
  [9, 25],
  [10, 26],
  [11, 27],
  [12, 28],
] as const;
const ROWS = [4, 5, 4];
const cellOf = (index: number): XY => {
  let [row, place] = [0, index];
  while (place >= (ROWS[row] ?? Number.POSITIVE_INFINITY)) place -= ROWS[row++] ?? 0;
  return [(place - ((ROWS[row] ?? 1) - 1) / 2) * 252, (1 - row) * 300];
};
const cells = PAIRS.map((pair, i) => [pair, cellOf(i)] as const);

export default stripScene({
  id: -23060,
  level,
  texts,
  clues: [0, 0],
  cluesGo: true,
  size: [118, 133],
  chart: [1290, 960],
  zoom: [1, 0.72],
  spots: cells.flatMap(([[owner, dog], [x, y]]) => [
    [owner, [x - 58, y + 46]] as const,
    [dog, [x + 62, y - 40]] as const,
  ]),
  // Whoever comes first holds one end: somebody has to be at the other.
  links: Object.fromEntries(
    cells.flatMap(([[owner, dog]]) => [
      [owner, { to: dog, picture: 'leash', width: 50 }] as const,
      [dog, { to: owner, picture: 'leash', width: 50 }] as const,
    ]),
  ),
  front: [
    ...cells.flatMap(([[owner], [x, y]]) =>
      owner === 30 ? [] : [sprite(`mark${owner}=mark`, { at: [x + 64, y + 84] })],
    ),
    sprite('squirrel=squirrel', { at: [0, 330] }),
  ],
  over: [missing(), firstPicture('dash')],
});
