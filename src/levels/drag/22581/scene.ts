import { actor, pileScene } from '../../../common/drag/index.ts';
import { inCell, middle, NUMBERS } from './clothes.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pileScene({
  id: -22581,
  level,
  texts,
  outlines: true,
  rows: 4,
  equal: [NUMBERS[7] ?? []],
  areas: Object.fromEntries(
    NUMBERS.map((_, cell) => [cell + 1, { at: middle(cell), size: [118, 146] as const, counts: true }]),
  ),
  scenery: [
    actor('jiaHao', [306, -150], { scale: 0.36 }),
    actor('dressed', [-110, -466], { scale: 0.6, active: false }),
  ],
  front: [actor('rider', [70, -466], { scale: 0.6, active: false })],
  pieces: Object.fromEntries(
    NUMBERS.flatMap((ids, cell) => ids.map((id, i) => [id, { at: inCell(cell, i, ids.length), z: i }] as const)),
  ),
});
