/*
 * Sets up the level whose rules come from `Creditors`. The twelve IOUs lie in three heaps, one
 * before each child, and that class looks for the topmost sheet near the child's x. Children and
 * heaps therefore share `KIDS`.
 */
import { actor, lastScene, screenSpot, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import { Creditors } from './Creditors.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Three creditors, each with four IOUs in hand: one is seen at a time. */
const KIDS = [-286, -104, 78];
const debts = Array.from({ length: 12 }, (_, i) => {
  // The last three sheets get 0 and lie foremost, the first three get 24. This shift must stay
  // below the 60 within which `Creditors` counts a sheet to a child.
  const behind = (3 - Math.floor(i / 3)) * 8;
  return [(KIDS[i % 3] ?? 0) + behind, -392 + behind] as const;
});

const folder = { id: -24377, type: Creditors, level, texts };

/**
 * `token` and `tokens` go together by position: entry 9, toy 8, lies at -286 before `kid1`. So 8,
 * 1 and 3 are on top at first.
 */
export default tokenScene({
  ...folder,
  token: [11, 7, 5, 4, 12, 2, 6, 9, 10, 8, 1, 3].map((toy) => `iou${toy}`),
  tokens: debts,
  scenery: [actor('yanLi', [0, -44], { scale: 0.86 })],
  innocent: [
    ...KIDS.map((x, i) => actor(`kid${i + 1}`, [x, -482], { z: 3 })),
    actor('guo', [270, -482], { z: 3 }),
    thing('ball', [270, -400], { z: 4 }),
  ],
  things: {
    1: { at: [-196, -100], scale: 1.1, z: 2 },
    2: { at: [-96, -100], scale: 1.15, z: 2 },
    3: { at: [252, -36], scale: 1, z: 1 },
    4: { at: [0, 124], scale: 0.92, z: 1 },
    5: { at: [-298, -10], scale: 1.15 },
    6: { at: [-300, -100], scale: 1.15, z: 2 },
    7: { at: [100, -100], scale: 1.1, z: 2 },
    8: { at: [174, 160], scale: 1.1 },
    9: { at: [206, -100], scale: 1.1, z: 2 },
    10: { at: [-176, -30], scale: 1.06, z: 1 },
    11: { at: [-176, 86], scale: 1, z: 1 },
    12: { at: [312, -100], scale: 1.15, z: 2 },
  },
  above: [
    lastScene(
      'rich',
      standing('owners', screenSpot(480, 752), { scale: 0.7 }),
      standing('haze', [0, 0]),
      actor('friend', screenSpot(660, 1340), { scale: 1.62 }),
      actor('last', screenSpot(344, 1344), { scale: 1.62 }),
    ),
  ],
});
