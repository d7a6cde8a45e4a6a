import { duelScene, mask, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Two on the floor, three on the teacher's desk. */
const WITNESSES = [
  [372, 712],
  [476, 716],
  [606, 630],
  [704, 626],
  [796, 630],
] as const;

export default duelScene({
  id: -24514,
  level,
  texts,
  people: {
    ma: { at: spot(500, 650), scale: 0.84 },
    boy: { at: spot(260, 706), scale: 0.94, tall: 372 },
    girl: { at: spot(730, 700) },
  },
  front: [
    sprite('table=table', { at: spot(740, 640), ownOrigin: true }),
    // The bag hides what has not yet come out of it.
    mask('pocket', { at: spot(178, 500), size: [110, 120] }, sprite('homework=homework', { at: [0, -98], angle: 12 })),
    ...WITNESSES.map(([x, y], i) =>
      sprite(`witness${i + 1}=witness${i + 1}`, { at: spot(x, y), ownOrigin: true, active: false }),
    ),
    sprite('books=books', { at: spot(300, 660), active: false }),
    sprite('chalk=chalk', { active: false }),
    sprite('excuse=excuse', { active: false }),
  ],
});
