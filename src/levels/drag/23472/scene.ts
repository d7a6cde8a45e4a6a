import { actor, lastScene, screenSpot, standing, stripScene, thing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Half of each shop is its master; below lies what was left behind. */
const MASTER: XY = [190, 196];
const ROWS: readonly (readonly [
  y: number,
  left: readonly number[],
  right: readonly number[],
  xs: readonly number[],
])[] = [
  [-14, [4, 3], [10, 11], [158, 266]],
  [-130, [7, 6, 5], [12, 13, 14], [104, 212, 320]],
  [-246, [9, 8], [15, 16], [158, 266]],
];

const spots: Record<number, XY> = {
  1: [-MASTER[0], MASTER[1]],
  2: MASTER,
  ...Object.fromEntries(
    ROWS.flatMap(([y, left, right, xs]) =>
      xs.flatMap((x, i): [number, XY][] => [
        [left[i] ?? 0, [-x, y]],
        [right[i] ?? 0, [x, y]],
      ]),
    ),
  ),
};

export default stripScene({
  id: -23472,
  level,
  texts,
  innocent: [thing('monk', [0, 262], { scale: 0.82, z: 5 }), thing('mop', [0, -180], { angle: 5, scale: 0.9 })],
  above: [
    lastScene(
      'street',
      actor('fang', screenSpot(500, 1010), { scale: 1.1 }),
      standing('red', screenSpot(334, 1310), { scale: 1.3 }),
      standing('blue', screenSpot(666, 1310), { scale: 1.3 }),
      actor('square', screenSpot(334, 1110), { scale: 1.3, by: 'lap' }),
      actor('round', screenSpot(666, 1110), { scale: 1.3, by: 'lap' }),
    ),
  ],
  frame: 'own',
  placed: 'done',
  size: [92, 104],
  sizes: { 1: [258, 291], 2: [258, 291] },
  plates: false,
  // What is cut off lies below the mirror.
  links: Object.fromEntries(
    Object.entries(spots).flatMap(([id, [x, y]]) => (Number(id) > 2 ? [[id, [x, y - 56]]] : [])),
  ),
  spots,
});
