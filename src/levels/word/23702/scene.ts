import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23702,
  level,
  texts,
  people: {
    nan: { at: spot(500, 710) },
    nv1: { at: spot(214, 700), scale: 0.8 },
    nv2: { at: spot(786, 700), scale: 0.8 },
  },
  front: [
    ...Array.from({ length: 8 }, (_, i) =>
      sprite(`dish${i + 1}=dish${i + 1}`, {
        at: spot(i % 2 ? 634 : 366, 690 - Math.floor(i / 2) * 58),
        active: false,
      }),
    ),
    ...Array.from({ length: 8 }, (_, i) =>
      sprite(`shouji=missed${i + 1}`, {
        at: spot(430 + ((i * 3) % 8) * 20, 700 - (i % 3) * 14),
        angle: 70 + i * 40,
        scale: 0.74,
        active: false,
      }),
    ),
    sprite('call=call', { at: spot(500, 560), active: false }),
    sprite('shouji=shouji', { active: false }),
  ],
});
