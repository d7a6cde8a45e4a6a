import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24454,
  level,
  texts,
  people: {
    girl: { at: spot(270, 700) },
    panguan: { at: spot(500, 690), scale: 0.84 },
    nan: { at: spot(740, 706), tall: 320 },
  },
  things: [sprite('men=men', { at: spot(500, 360) }), sprite('men2=men2', { at: spot(500, 360), active: false })],
  front: [
    ...[450, 550, 500, 400, 600, 476, 526, 430].map((x, i) =>
      sprite(`block${i + 1}=block${i + 1}`, {
        at: spot(x, i < 5 ? 712 : 640),
        ownOrigin: true,
        active: false,
      }),
    ),
    ...Array.from({ length: 8 }, (_, i) =>
      sprite(`packet=packet${i + 1}`, {
        at: spot(430 + ((i * 3) % 8) * 22, 690 - (i % 3) * 16),
        angle: (i * 47) % 70,
        active: false,
      }),
    ),
    sprite('candy=candy', { active: false }),
  ],
});
