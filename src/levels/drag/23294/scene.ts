/*
 * Builds the corridor with its fourteen numbered spots and the closing picture, and hands them to
 * `heartScene`. Each spot takes its position from `feet` and its picture from the `sits` name with
 * the same number. The coat comes after the sign on the board.
 */
import { actor, heartScene, lastScene, node, screenSpot, sprite, standing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Seven chairs along the wall, and stools before them. */
const feet = (i: number) => [(i % 7) * 89 - 326, i < 7 ? -14 : -218] as const;

/**
 * Index 8 is column 1 of the second row: 89 - 326 = -237 across and -218 up, under id 9 with
 * `sits9`. The ids must equal the numbers in `notes`.
 */
export default heartScene({
  id: -23294,
  level,
  texts,
  chart: [750, 740],
  frame: 'own',
  size: [86, 116],
  plates: false,
  board: [
    sprite('wall=wall', { at: [0, -20] }),
    sprite('toilets=toilets', { at: [-92, 208], scale: 1.1 }),
    sprite('coat=coat', { at: [-124, 170], scale: 1.1 }),
  ],
  front: [actor('looks', [318, -58], { scale: 0.5 })],
  innocent: [node('door', { at: [318, 60], size: [110, 230] }), sprite('cooler=cooler', { at: [332, -140] })],
  spots: Object.fromEntries(
    Array.from(
      { length: 14 },
      (_, i) => [i + 1, { at: feet(i), as: `sits${i + 1}`, acts: true, scale: 0.54 }] as const,
    ),
  ),
  above: [
    lastScene(
      'end',
      standing('knot', screenSpot(402, 1030)),
      standing('bench', screenSpot(402, 1330)),
      actor('left', screenSpot(594, 1330), { scale: 1 }),
      actor('doctor', screenSpot(742, 1256), { scale: 1 }),
      standing('dry', screenSpot(826, 1336), { scale: 0.9 }),
    ),
  ],
});
