import { actor, lastScene, spot, standing, swapScene } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where the couples sit once they are married: on the long board, then on the two short ones. */
const seat = (i: number) => (i < 8 ? spot(66 + i * 124, 196) : spot([58, 152, 246, 754, 848, 942][i - 8] ?? 0, 352));

export default swapScene({
  id: -22016,
  level,
  texts,
  drawn: true,
  gallery: [
    ...level.names
      .slice(1)
      .map((_, i) => standing(`guest${i + 2}`, seat(i), { scale: i < 8 ? 1.04 : 0.84, active: false })),
    actor('cat', spot(500, 588), { scale: 1.9 }),
    actor('groom', spot(306, 660), { scale: 1.56 }),
    actor('bride', spot(718, 662), { scale: 1.5 }),
    actor('abacus', spot(886, 668), { scale: 1.02 }),
  ],
  above: [lastScene('vows')],
});
