import { actor, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const ROWS = [
  [7, 5, 11, 15, 8],
  [2, 3, 0, 4, 12],
  [6, 1, 9, 10, 14],
] as const;

export default placeScene({
  id: -23700,
  level,
  texts,
  places: Object.fromEntries(
    ROWS.flatMap((row, y) =>
      row.flatMap((id, x) =>
        id
          ? [
              [
                id,
                { at: [228 + x * 136, [204, 374, 592][y] ?? 0] as const, was: `old${id}`, as: `new${id}`, acts: true },
              ],
            ]
          : [],
      ),
    ),
  ),
  front: [
    actor('man', spot(468, 526), { scale: 0.47, z: 2 }),
    actor('woman', spot(534, 530), { scale: 0.46, z: 2 }),
    sprite('mats=mats', { at: spot(500, 600), z: 6, active: false }),
  ],
});
