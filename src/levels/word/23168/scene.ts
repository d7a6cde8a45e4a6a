import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23168,
  level,
  texts,
  replies: 7,
  things: Array.from({ length: 13 }, (_, i) =>
    sprite(`cue${i + 1}=cue${i + 1}`, { at: spot(204, 520), ownOrigin: true, active: false }),
  ),
  people: {
    boy: { at: spot(360, 640), scale: 0.8 },
    girl: { at: spot(640, 640), scale: 0.8 },
    crowd: { at: spot(500, 740), tall: 84, scale: 1 },
  },
  front: [sprite('foot=foot', { active: false })],
});
