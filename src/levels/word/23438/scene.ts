import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23438,
  level,
  texts,
  things: Array.from({ length: 9 }, (_, i) =>
    sprite(`snack${i + 1}=snack${i + 1}`, {
      at: spot(372 + (i % 5) * 56 + (i > 4 ? 28 : 0), i > 4 ? 566 : 580),
      ownOrigin: true,
      active: false,
    }),
  ),
  people: { nan: { at: spot(280, 706) }, nv: { at: spot(716, 706) } },
  front: [sprite('weights=weights', { at: spot(500, 690) }), sprite('towel=towel', { active: false })],
});
