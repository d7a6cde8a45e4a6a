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
    sprite('tin=tin', { at: spot(500, 670), ownOrigin: true }),
    ...Array.from({ length: 10 }, (_, i) =>
      sprite(`${i + 1}a=kept${i + 1}`, {
        at: spot(444 + (i % 5) * 28, i < 5 ? 606 : 630),
        angle: 20 - (i % 5) * 10,
        scale: 0.58,
        active: false,
      }),
    ),
    sprite('tinFront=tinFront', { at: spot(500, 670), ownOrigin: true }),
    sprite('old=old', { at: spot(500, 560), active: false }),
    sprite('leaf=leaf', { active: false }),
  ],
});
