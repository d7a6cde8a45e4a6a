import { actor, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const ROWS = [
  [27, 28, 29, 30],
  [31, 32, 33, 34],
  [35, 0, 0, 36],
] as const;

export default placeScene({
  id: -23705,
  level,
  texts,
  places: Object.fromEntries(
    ROWS.flatMap((row, y) =>
      row.flatMap((id, x) =>
        id ? [[id, { at: [247 + x * 169, 284 + y * 194] as const, was: `old${id}`, as: `new${id}`, acts: true }]] : [],
      ),
    ),
  ),
  front: [
    actor('grandpa', spot(446, 680), { scale: 0.5, z: 2 }),
    actor('girl', spot(556, 684), { scale: 0.52, z: 2 }),
    sprite('balloon=balloon', { at: spot(420, 470), z: 3, active: false }),
  ],
});
