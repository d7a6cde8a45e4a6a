import { actor, lastScene, screenSpot, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Every child on the stairs has an IOU with a toy on it: on each of six steps one is held up, and one hangs over the edge. */
const debts = Array.from({ length: 12 }, (_, i) => {
  const step = Math.floor(i / 2);
  return [312 - step * 125, (i % 2 ? -68 : 20) - step * 60] as const;
});

export default tokenScene({
  id: -24377,
  level,
  texts,
  // The easy ones stand lowest, next to him.
  token: [7, 11, 4, 5, 10, 12, 6, 9, 8, 2, 3, 1].map((toy) => `iou${toy}`),
  tokens: debts,
  scenery: [standing('queue', [0, 0])],
  innocent: [
    actor('yanLi', [62, 66], { scale: 0.7, z: -1 }),
    thing('ball', [-212, -418]),
    actor('guo', [222, -452], { scale: 0.84 }),
  ],
  things: {
    1: { at: [-76, 174], scale: 0.5, z: 1 },
    2: { at: [-134, 258], scale: 0.86 },
    3: { at: [0, -452], scale: 0.92 },
    4: { at: [-24, 174], scale: 0.62, z: 1 },
    5: { at: [-182, 70], scale: 0.86 },
    6: { at: [116, 158], scale: 0.76, z: 1 },
    7: { at: [102, 72], scale: 0.72, z: 1 },
    8: { at: [-32, 236], scale: 0.62 },
    9: { at: [204, 158], scale: 0.76, z: 1 },
    10: { at: [-302, 72], scale: 0.78 },
    11: { at: [-302, 160], scale: 0.7, z: 1 },
    12: { at: [-186, 176], scale: 0.6, z: 1 },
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
