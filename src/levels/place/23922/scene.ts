import { actor, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const ROWS = [
  [1, 2, 3, 4],
  [5, 0, 6, 7],
  [8, 9, 10, 41],
] as const;

export default placeScene({
  id: -23922,
  level,
  texts,
  places: Object.fromEntries(
    ROWS.flatMap((row, y) =>
      row.flatMap((id, x) =>
        id
          ? [
              [
                id,
                {
                  at: [238 + x * 175, 318 + y * 184] as const,
                  was: `old${id}`,
                  as: `new${id}`,
                  acts: true,
                  scale: 0.94 + y * 0.07,
                },
              ],
            ]
          : [],
      ),
    ),
  ),
  front: [
    actor('nuo=xia', spot(413, 512), { scale: 0.5, z: 2 }),
    sprite('bed=bed', { at: spot(500, 390), z: 8, active: false }),
  ],
});
