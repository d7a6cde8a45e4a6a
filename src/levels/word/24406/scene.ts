import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24406,
  level,
  texts,
  replies: 8,
  people: { boy: { at: spot(360, 620), tall: 260, scale: 1 }, girl: { at: spot(744, 720) } },
  things: [sprite('throne=throne', { at: spot(360, 520) })],
  front: [
    sprite('table=table', { at: spot(400, 640), ownOrigin: true }),
    ...Array.from({ length: 8 }, (_, i) =>
      sprite(`item${i + 1}=item${i + 1}`, {
        at: spot(530 + (i % 3) * 44, 604 - Math.floor(i / 3) * 44),
        active: false,
      }),
    ),
    sprite('ball=ball', { active: false }),
  ],
});
