import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23687,
  level,
  texts,
  things: [
    ...Array.from({ length: 8 }, (_, i) =>
      sprite(`comes${i + 1}=comes${i + 1}`, { at: spot(500, 410), ownOrigin: true, active: false }),
    ),
    sprite('fog=fog', { at: spot(500, 536), ownOrigin: true }),
  ],
  people: {
    panguan: { at: spot(500, 736), scale: 0.58 },
    laotou: { at: spot(278, 690) },
    nv: { at: spot(722, 690) },
  },
  front: [
    sprite('stall1=stall1', { at: spot(266, 640), ownOrigin: true }),
    sprite('stall2=stall2', { at: spot(734, 640), ownOrigin: true }),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`bowl=bowl${i + 1}`, {
        at: spot(i % 2 ? 574 : 426, 722 - Math.floor(i / 2) * 22),
        scale: 1.1,
        active: false,
      }),
    ),
    sprite('comes9=comes9', { at: spot(278, 556), active: false }),
    sprite('sweet=sweet', { at: spot(278, 560), active: false }),
    sprite('salty=salty', { at: spot(722, 560), active: false }),
    sprite('ladle=ladle', { active: false }),
  ],
});
