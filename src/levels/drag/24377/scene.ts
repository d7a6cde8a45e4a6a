import { actor, lastScene, screenSpot, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** On each of six steps one IOU is held up, and another waits behind it. */
const debts = Array.from({ length: 12 }, (_, i) => {
  const step = Math.floor(i / 2);
  const behind = i % 2 ? 0 : 9;
  return [304 - step * 125 + behind, -20 - step * 60 + behind] as const;
});

export default tokenScene({
  id: -24377,
  level,
  texts,
  token: [11, 7, 5, 4, 12, 10, 9, 6, 2, 8, 1, 3].map((toy) => `iou${toy}`),
  tokens: debts,
  scenery: [standing('queue', [0, 0])],
  innocent: [
    actor('yanLi', [62, 66], { scale: 0.7, z: -1 }),
    thing('ball', [-212, -418]),
    actor('guo', [222, -452], { scale: 0.84 }),
  ],
  things: {
    1: { at: [-74, 174], scale: 0.74, z: 1 },
    2: { at: [-142, 252], scale: 1.06 },
    3: { at: [0, -452], scale: 0.92 },
    4: { at: [-14, 174], scale: 0.8, z: 1 },
    5: { at: [-182, 70], scale: 1 },
    6: { at: [122, 158], scale: 0.92, z: 1 },
    7: { at: [118, 72], scale: 0.88, z: 1 },
    8: { at: [-24, 226], scale: 0.76 },
    9: { at: [212, 158], scale: 0.92, z: 1 },
    10: { at: [-302, 72], scale: 0.86 },
    11: { at: [-302, 166], scale: 0.86, z: 1 },
    12: { at: [-186, 196], scale: 0.76, z: 1 },
  },
  above: [
    lastScene(
      'rich',
      standing('owners', screenSpot(480, 752), { scale: 0.78 }),
      actor('friend', screenSpot(650, 1326), { scale: 1.44 }),
      actor('last', screenSpot(352, 1330), { scale: 1.44 }),
    ),
  ],
});
