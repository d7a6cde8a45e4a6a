import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23686,
  level,
  texts,
  things: [sprite('spring=spring', { at: spot(1000, 390) })],
  people: {
    panguan: { at: spot(500, 660), scale: 0.8 },
    laotou: { at: spot(250, 706) },
    nv: { at: spot(750, 706), tall: 380 },
  },
  front: [
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`${i % 2 ? 'tulip' : 'daisy'}=flower${i + 1}`, {
        at: spot(178 + ((i * 4) % 9) * 38, 690 + (i % 3) * 14),
        ownOrigin: true,
        active: false,
      }),
    ),
    sprite('buds=buds', { at: spot(330, 690), active: false }),
    sprite('stamp=stamp', { active: false }),
  ],
});
