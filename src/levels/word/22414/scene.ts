import { actor, duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22414,
  level,
  texts,
  people: { girl: { at: spot(320, 790), scale: 1.05 }, boy: { at: spot(680, 800), scale: 1.05 } },
  front: [
    sprite('quilt=quilt', { at: spot(500, 690) }),
    sprite('net=net', { at: spot(500, 410) }),
    actor('wenzi', spot(500, 520)),
    sprite('hand=hand', { active: false }),
  ],
});
