import { actor, duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22414,
  level,
  texts,
  people: { girl: { at: spot(320, 752), scale: 1.05 }, boy: { at: spot(680, 758), scale: 1.05 } },
  front: [
    sprite('quilt=quilt', { at: spot(500, 690) }),
    sprite('net=net', { at: spot(500, 410) }),
    actor('wenzi', spot(430, 372)),
    sprite('clip=clip', { at: spot(500, 372), active: false }),
    sprite('hand=hand', { active: false }),
  ],
});
