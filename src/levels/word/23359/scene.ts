/*
 * Lays out the table with the chef on his cover, the boy watching and fifteen hidden dishes, and
 * above it the last screen with the heap of ears.
 */
import { actor, lastScene, screenSpot, spot, standing, swapScene, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Dishes 10 to 15 form the back row and are listed first, so the front row of nine overlaps them.
 */
export default swapScene({
  id: -23359,
  level,
  texts,
  drawn: true,
  gallery: [
    standing('table', spot(0, 0)),
    actor('tail', spot(790, 574), { scale: 1.5 }),
    actor('chef', spot(540, 742), { scale: 1.52 }),
    thing('label', spot(432, 520), { scale: 1.4 }),
    actor('guo', spot(132, 800), { scale: 1.6 }),
    ...[9, 10, 11, 12, 13, 14, 0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) =>
      standing(`${i + 1}=dish${i + 1}`, i < 9 ? spot(300 + i * 78, 672) : spot(350 + (i - 9) * 100, 622), {
        scale: 0.8,
        active: false,
      }),
    ),
  ],
  above: [
    lastScene(
      'ears',
      actor('sees', screenSpot(250, 1240), { scale: 1.7 }),
      actor('hides', screenSpot(724, 1230), { scale: 1.5 }),
      standing('shield', screenSpot(724, 966)),
      standing('heap', screenSpot(0, 0)),
    ),
  ],
});
