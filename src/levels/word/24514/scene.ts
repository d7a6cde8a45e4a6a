import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24514,
  level,
  texts,
  people: {
    ma: { at: spot(500, 650), scale: 0.84 },
    boy: { at: spot(260, 706), scale: 0.94, tall: 372 },
    girl: { at: spot(730, 700) },
  },
  front: [
    sprite('table=table', { at: spot(740, 640), ownOrigin: true }),
    sprite('books=books', { at: spot(300, 660), active: false }),
    sprite('chalk=chalk', { active: false }),
    sprite('excuse=excuse', { active: false }),
  ],
});
