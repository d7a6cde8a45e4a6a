import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23438,
  level,
  texts,
  people: { nan: { at: spot(280, 706) }, nv: { at: spot(716, 706) } },
  front: [sprite('weights=weights', { at: spot(500, 690) }), sprite('towel=towel', { active: false })],
});
