import {
  actor,
  FollowLevel,
  firstPicture,
  lastScene,
  missing,
  on,
  screenSpot,
  sprite,
  standing,
  stripScene,
  thing,
  type XY,
} from '../../../common/drag/index.ts';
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

const SIZE: XY = [118, 133];

export default stripScene({
  kind: FollowLevel,
  id: -23060,
  level,
  texts,
  clues: [0, -100],
  cluesGo: true,
  size: [130, 200],
  sizes: Object.fromEntries(PAIRS.flat().map((id) => [id, SIZE])),
  chart: [1290, 960],
  zoom: [1.2, 0.72],
  board: [
    thing('wall', [0, -20]),
    // That of the curly ones tells how the others are meant.
    ...cells.map(([[owner], [x, y]]) => sprite(`mark${owner}=mark`, { at: [x + 66, y + 74] })),
  ],
  innocent: [standing('alone', [-576, 196]), standing('turtle', [572, -392])],
  spots: cells.flatMap(([[owner, dog], [x, y]]) => [
    [owner, { at: [x - 52, y - 84], as: `stands${owner}` }] as const,
    [dog, { at: [x + 66, y - 100], as: `stands${dog}` }] as const,
  ]),
  // Whoever comes first holds one end: somebody has to be at the other.
  links: Object.fromEntries(
    cells.flatMap(([[owner, dog], [x, y]]) =>
      [owner, dog].map((id) => [id, { at: [x + 30, y - 26], picture: 'lead' }] as const),
    ),
  ),
  front: [thing('squirrel', [-52, 142])],
  over: [missing(), firstPicture('dash')],
  above: [
    lastScene('run', actor('zhong', screenSpot(786, 960), { scale: 0.76 }), thing('escaped', on('zhong', 'hair'))),
  ],
});
