import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** A corner to rest in grows between the two. */
const GIFTS = [
  [1, 366, 690],
  [3, 430, 680],
  [4, 360, 650],
  [5, 566, 676],
  [6, 480, 706],
  [7, 398, 706],
] as const;

export default duelScene({
  id: -24221,
  level,
  texts,
  things: [sprite('stool=stool', { at: spot(304, 700), ownOrigin: true, active: false })],
  people: {
    panguan: { at: spot(560, 640) },
    nan: { at: spot(304, 700) },
    nv: { at: spot(712, 706) },
  },
  front: [
    ...GIFTS.map(([n, x, y]) => sprite(`gift${n}=gift${n}`, { at: spot(x, y), active: false })),
    ...Array.from({ length: 7 }, (_, i) =>
      sprite(`petals=petals${i + 1}`, { at: spot(650 + ((i * 3) % 7) * 32, 712 - (i % 2) * 10), active: false }),
    ),
    sprite('pillow=pillow', { active: false }),
  ],
});
