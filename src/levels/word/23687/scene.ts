import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23687,
  level,
  texts,
  people: {
    panguan: { at: spot(500, 690), scale: 0.8 },
    laotou: { at: spot(236, 690) },
    nv: { at: spot(764, 690) },
  },
  front: [
    sprite('stall1=stall1', { at: spot(236, 640), ownOrigin: true }),
    sprite('stall2=stall2', { at: spot(764, 640), ownOrigin: true }),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`bowl=bowl${i + 1}`, {
        at: spot(500 + ((i * 5) % 3) * 7, 700 - i * 24),
        scale: 1.4,
        active: false,
      }),
    ),
    sprite('sweet=sweet', { at: spot(236, 560), active: false }),
    sprite('salty=salty', { at: spot(764, 560), active: false }),
    sprite('ladle=ladle', { active: false }),
  ],
});
