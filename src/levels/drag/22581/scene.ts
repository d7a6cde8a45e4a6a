import { actor, pileScene, type XY } from '../../../common/drag/index.ts';
import { NUMBERS } from './clothes.ts';
import level from './index.ts';
import texts from './texts.ts';

const middle = (cell: number): XY => [((cell % 6) - 2.5) * 120, 372 - Math.floor(cell / 6) * 148];

/** One lies in the middle, a few beside each other, many overlap. */
const inCell = (cell: number, i: number, count: number): XY => {
  const [x, y] = middle(cell);
  if (count > 7) return [x - 28 + (count - 1 - i) * 7, y - 4];
  if (count > 4) return [x - 33 + (i % 4) * 22, y + 22 - Math.floor(i / 4) * 50];
  if (count > 2) return [x + (i - (count - 1) / 2) * (count > 3 ? 25 : 30), y + (i % 2 ? -16 : 14)];
  return count > 1 ? [x + (i ? 20 : -20), y + (i ? -20 : 20)] : [x, y];
};

export default pileScene({
  id: -22581,
  level,
  texts,
  outlines: true,
  rows: 3,
  equal: [NUMBERS[7] ?? []],
  areas: Object.fromEntries(NUMBERS.map((_, cell) => [cell + 1, { at: middle(cell), size: [118, 146] as const }])),
  scenery: [
    actor('jiaHao', [306, -222], { scale: 0.36 }),
    actor('dressed', [306, -222], { scale: 0.36, active: false }),
  ],
  front: [actor('rider', [196, -226], { scale: 0.36, active: false })],
  pieces: Object.fromEntries(
    NUMBERS.flatMap((ids, cell) => ids.map((id, i) => [id, { at: inCell(cell, i, ids.length), z: i }] as const)),
  ),
});
