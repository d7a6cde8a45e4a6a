import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24286,
  level,
  texts,
  replies: 4,
  pictured: 13,
  people: { role: { at: spot(290, 650), tall: 300, scale: 1 }, boy: { at: spot(740, 706), tall: 300, scale: 0.96 } },
  front: [sprite('ship=ship', { at: spot(330, 650) }), sprite('plug=plug', { active: false })],
});
