import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23702,
  level,
  texts,
  people: {
    nan: { at: spot(500, 716), scale: 0.8 },
    nv1: { at: spot(262, 700), scale: 0.8 },
    nv2: { at: spot(738, 700), scale: 0.8 },
  },
  front: [
    ...['left', 'right'].flatMap((side, k) =>
      Array.from({ length: 8 }, (_, i) =>
        sprite(`${side}${i + 1}=${side}${i + 1}`, { at: spot(k ? 738 : 262, 656), ownOrigin: true, active: false }),
      ),
    ),
    ...Array.from({ length: 8 }, (_, i) =>
      sprite(`shouji=missed${i + 1}`, {
        at: spot(430 + ((i * 3) % 8) * 20, 700 - (i % 3) * 14),
        angle: 70 + i * 40,
        scale: 0.74,
        active: false,
      }),
    ),
    sprite('call=call', { at: spot(500, 376), active: false }),
    sprite('shouji=shouji', { active: false }),
  ],
});
