import { actor, duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22912,
  level,
  texts,
  things: [actor('nuo', spot(500, 560), { scale: 0.62 })],
  people: { girl: { at: spot(296, 716) }, girl2: { at: spot(704, 716) } },
  front: [
    ...Array.from({ length: 10 }, (_, i) =>
      sprite(`held${i + 1}=held${i + 1}`, {
        at: spot(704 + (i % 2 ? 9 : -7), 520 - i * 37),
        ownOrigin: true,
        active: false,
      }),
    ),
    actor('momo', spot(580, 732)),
    actor('momo_left', spot(580, 732), { active: false }),
    actor('momo_right', spot(580, 732), { active: false }),
  ],
});
