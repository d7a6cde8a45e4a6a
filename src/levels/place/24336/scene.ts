import { type Place, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Three rows, the nearer the larger: who dances, and where. */
const ROWS = [
  { y: 316, scale: 0.94, dancers: { 2: 226, 4: 396, 6: 570, 8: 744 } },
  { y: 496, scale: 1.03, dancers: { 10: 252, 12: 424, 14: 600, 16: 764 } },
  { y: 696, scale: 1.14, dancers: { 18: 230, 20: 400, 22: 572, 23: 738 } },
];

export default placeScene({
  id: -24336,
  level,
  texts,
  places: Object.fromEntries(
    ROWS.flatMap(({ y, scale, dancers }) =>
      Object.entries(dancers).map(([id, x]): [string, Place] => [
        id,
        { at: [x, y], was: `old${id}`, as: `new${id}`, acts: true, scale },
      ]),
    ),
  ),
  front: [sprite('lights=lights', { at: spot(500, 112), z: 5, active: false })],
});
