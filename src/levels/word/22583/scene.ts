import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22583,
  level,
  texts,
  replies: 2,
  people: { man: { at: spot(236, 706) }, zhongLi: { at: spot(500, 660), scale: 0.84 }, girl: { at: spot(764, 706) } },
  front: [sprite('table=table', { at: spot(500, 668), ownOrigin: true }), sprite('candy=candy', { active: false })],
});
