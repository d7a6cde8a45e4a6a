import { placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const ROWS = [
  [2, 4, 6, 8],
  [10, 12, 14, 16],
  [18, 20, 22, 23],
] as const;

export default placeScene({
  id: -24336,
  level,
  texts,
  places: Object.fromEntries(
    ROWS.flatMap((row, y) =>
      row.map((id, x) => [
        id,
        { at: [238 + x * 175, 328 + y * 180] as const, was: `old${id}`, as: `new${id}`, acts: true },
      ]),
    ),
  ),
  front: [sprite('lights=lights', { at: spot(500, 112), z: 5, active: false })],
});
