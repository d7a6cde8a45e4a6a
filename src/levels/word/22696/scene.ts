import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22696,
  level,
  texts,
  replies: 4,
  people: { mon: { at: spot(266, 706) }, girl: { at: spot(734, 706) } },
  front: [
    ...Array.from({ length: 10 }, (_, i) =>
      sprite(`i${i + 1}=item${i + 1}`, {
        at: spot(384 + (i % 5) * 62 + (i > 4 ? 26 : 0), i > 4 ? 684 : 636),
        scale: 0.6,
        active: false,
      }),
    ),
    sprite('pile=pile', { at: spot(766, 660), ownOrigin: true }),
    sprite('receipt=receipt', { at: spot(500, 430), active: false }),
  ],
});
