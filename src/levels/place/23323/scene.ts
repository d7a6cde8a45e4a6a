import { placeScene, type Stand } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Two columns on a shopping list, from its upper left corner. */
const listed = (ids: readonly number[], x: number) =>
  Object.fromEntries(ids.map((id, i): [number, Stand] => [id, [x + (i % 2) * 84, 258 + Math.floor(i / 2) * 90, 2]]));

export default placeScene({
  id: -23323,
  level,
  texts,
  places: { ...listed([17, 12, 11, 16, 18, 13, 15, 14, 20, 19], 206), ...listed([8, 6, 5, 10, 7, 4, 9, 2, 1, 3], 712) },
  owners: {
    node_3: { figure: 'cashier', at: [500, 590, 0], scale: 0.66, side: [499, 501] },
    node_1: { figure: 'grandma', at: [402, 690], scale: 0.74, side: [0, 499] },
    node_2: { figure: 'grandpa', at: [598, 690], scale: 0.74, side: [501, 1000] },
  },
});
