import { grid, heartScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const SEATS = grid(
  [
    [1, 2, 3, 4],
    [5, 6, 7, 8],
    [9, 10, 11, 12],
    [13, 14],
  ],
  [168, 128],
  192,
);
/** A gap in the middle to walk through. */
const aisle = (x: number): number => x + Math.sign(x) * 14;

export default heartScene({
  id: -23704,
  level,
  texts,
  frame: 'own',
  size: [100, 113],
  plates: false,
  twins: [
    [6, 7],
    [13, 14],
  ],
  spots: Object.fromEntries(Object.entries(SEATS).map(([id, [x, y]]) => [id, [aisle(x), y] as const])),
});
