import { actor, placeScene, spot } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const ROWS = [
  [2, 12, 11, 6],
  [7, 10, 0, 8],
  [9, 5, 4, 3],
] as const;

export default placeScene({
  id: -23516,
  level,
  texts,
  places: {
    ...Object.fromEntries(
      ROWS.flatMap((row, y) =>
        row.flatMap((id, x) =>
          id
            ? [
                [
                  id,
                  {
                    at: [id === 10 ? 500 : 238 + x * 175, 330 + y * 178] as const,
                    was: `prop${id}`,
                    as: `ren${id}`,
                    acts: true,
                  },
                ],
              ]
            : [],
        ),
      ),
    ),
    1: { at: [596, 690], was: 'prop1', as: 'ren1', acts: true },
  },
  front: [
    actor('front', spot(450, 508), { z: 5, active: false }),
    actor('back', spot(550, 508), { z: 5, active: false }),
  ],
});
