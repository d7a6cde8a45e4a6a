import { actor, duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22912,
  level,
  texts,
  people: { girl: { at: spot(300, 706) }, girl2: { at: spot(700, 706) } },
  things: [sprite('gifts=gifts', { at: spot(866, 610), active: false })],
  front: [
    actor('momo', spot(500, 716)),
    actor('momo_left', spot(500, 716), { active: false }),
    actor('momo_right', spot(500, 716), { active: false }),
  ],
});
