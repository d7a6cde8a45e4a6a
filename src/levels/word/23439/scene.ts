import { actor, lastScene, screenSpot, spot, standing, swapScene } from '../../../common/word/index.ts';
import { onBridge } from './bridge.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The way over the bridge, from the stall (0) into the fog (1). */
const way = (along: number) => spot(...onBridge(0.57 + along * 0.375, 424, 150));

export default swapScene({
  id: -23439,
  level,
  texts,
  gallery: [
    ...Array.from({ length: 7 }, (_, i) => actor(`soul${i + 1}`, way(i / 6.5), { scale: 0.5 - i * 0.035 })).reverse(),
    ...level.names.map((_, i) => standing(`lost${i + 1}`, way(i / 17), { active: false })),
    actor('meng', spot(120, 606), { scale: 0.92 }),
    actor('regular', spot(316, 606), { scale: 0.92 }),
    standing('counter', spot(500, 500)),
    ...level.names.map((_, i) =>
      standing(`cup=cup${i + 1}`, spot(430 + i * 38, 472 + (i % 2) * 12), { active: false }),
    ),
  ],
  above: [
    lastScene(
      'again',
      actor('she', screenSpot(348, 1272), { scale: 1.36 }),
      actor('he', screenSpot(652, 1272), { scale: 1.36 }),
      standing('stall', screenSpot(0, 0)),
    ),
  ],
});
