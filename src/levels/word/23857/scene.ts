import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23857,
  level,
  texts,
  people: {
    left: { at: spot(214, 700), tall: 300, scale: 0.9 },
    right: { at: spot(786, 700), tall: 300, scale: 0.9 },
    nan: { at: spot(370, 760) },
    nv: { at: spot(630, 760) },
  },
  front: [
    sprite('palm=palm1', { at: spot(214, 600) }),
    sprite('palm=palm2', { at: spot(786, 600) }),
    sprite('table=table', { at: spot(500, 680), ownOrigin: true }),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`sugar=cube${i + 1}`, {
        at: spot(500 + ((i * 5) % 3) * 5 - 5, 670 - i * 35),
        scale: 0.74,
        angle: ((i * 7) % 5) - 2,
        active: false,
      }),
    ),
    sprite('sugar=sugar', { active: false }),
  ],
});
