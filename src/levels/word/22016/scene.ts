import { actor, lastScene, spot, standing, swapScene } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where the couples sit once they are married: along the board, then at the ends of the counter. */
const seat = (i: number) => (i < 10 ? spot(50 + i * 100, 284) : spot([48, 138, 862, 952][i - 10] ?? 0, 484));

export default swapScene({
  id: -22016,
  level,
  texts,
  drawn: true,
  gallery: [
    ...level.names.slice(1).map((_, i) => standing(`guest${i + 2}`, seat(i), { scale: 0.86, active: false })),
    actor('cat', spot(500, 458), { scale: 1.04 }),
    actor('groom', spot(346, 500), { scale: 0.92 }),
    actor('bride', spot(652, 500), { scale: 0.84 }),
    actor('abacus', spot(752, 502), { scale: 0.66 }),
  ],
  above: [lastScene('vows')],
});
