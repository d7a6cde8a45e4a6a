import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24430,
  level,
  texts,
  things: [440, 560, 330, 670, 500, 390, 610, 280, 720].map((x, i) =>
    sprite(`jam${i + 1}=jam${i + 1}`, { at: spot(x, 336), ownOrigin: true, active: false }),
  ),
  people: {
    ma: { at: spot(500, 746), scale: 0.94 },
    nv: { at: spot(258, 810), scale: 1.04 },
    nan: { at: spot(742, 810), scale: 1.04 },
  },
  front: [
    sprite('dash=dash', { at: spot(500, 690) }),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`snack${i + 1}=snack${i + 1}`, {
        at: spot(322 + i * 40, 606 - (i % 2) * 12),
        angle: i * 37,
        active: false,
      }),
    ),
    sprite('orange=orange', { active: false }),
  ],
});
