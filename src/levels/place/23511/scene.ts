import { actor, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const ROWS = [
  [1, 2, 3, 7],
  [4, 0, 0, 9],
  [5, 6, 8, 10],
] as const;

export default placeScene({
  id: -23511,
  level,
  texts,
  places: Object.fromEntries(
    ROWS.flatMap((row, y) =>
      row.flatMap((id, x) =>
        id ? [[id, { at: [238 + x * 175, 322 + y * 184] as const, was: `old${id}`, as: `new${id}`, acts: true }]] : [],
      ),
    ),
  ),
  front: [
    actor('nian', spot(500, 512), { z: 2 }),
    actor('nian2', spot(780, 512), { z: 5, active: false }),
    sprite('nian3=nian3', { at: spot(500, 512), z: 2, active: false, ownOrigin: true }),
    sprite('smoke=yanwu', { at: spot(500, 450), z: 6, active: false }),
  ],
});
