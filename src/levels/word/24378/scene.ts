import { actor, duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24378,
  level,
  texts,
  people: {
    guan: { at: spot(500, 650), scale: 0.8 },
    nan: { at: spot(236, 712) },
    nv: { at: spot(766, 712), tall: 380 },
  },
  front: [
    sprite('desk=desk', { at: spot(500, 590) }),
    actor('egg', spot(500, 540)),
    sprite('chick=chick', { at: spot(500, 492), active: false }),
    sprite('geese=geese', { at: spot(500, 690) }),
    sprite('block=block', { active: false }),
  ],
});
