import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24285,
  level,
  texts,
  replies: 4,
  pictured: 10,
  people: { boy: { at: spot(280, 700), tall: 300, scale: 0.96 }, girl: { at: spot(730, 706) } },
  front: [
    sprite('tin=tin', { at: spot(500, 670) }),
    sprite('old=old', { at: spot(500, 560), active: false }),
    sprite('leaf=leaf', { active: false }),
  ],
});
