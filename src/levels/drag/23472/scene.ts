/*
 * Works out where both masters and all pieces go from one small table, then hands the result to
 * `stripScene` twice: as spots, and shifted down as the places of the offcuts.
 */
import { actor, lastScene, screenSpot, standing, stripScene, thing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Both masters close in on the only one who came to look; below lies what was left behind. */
const MASTER: XY = [222, 108];
/**
 * Left and right numbers pair up by index with `xs`, and the left side is mirrored: 4 lands on
 * [-52, -170], 10 on [52, -170]. Keep the three lists equally long, since a gap would fall back to
 * number 0.
 */
const ROWS: readonly (readonly [
  y: number,
  left: readonly number[],
  right: readonly number[],
  xs: readonly number[],
])[] = [
  [-170, [4, 3, 7, 6], [10, 11, 12, 13], [52, 142, 232, 322]],
  [-280, [9, 8, 5], [15, 16, 14], [97, 187, 277]],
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

/**
 * The masters 1 and 2 have no offcuts, so links start at 3: its spot [-142, -170] gives [-142,
 * -220].
 */
export default stripScene({
  id: -23472,
  level,
  texts,
  innocent: [thing('monk', [0, 98], { scale: 2.1, z: 5 })],
  // All three stand behind it.
  front: [thing('ledge', [0, -44], { z: 6 })],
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
  size: [86, 97],
  sizes: { 1: [290, 327], 2: [290, 327] },
  plates: false,
  // What is cut off lies below the mirror.
  links: Object.fromEntries(
    Object.entries(spots).flatMap(([id, [x, y]]) => (Number(id) > 2 ? [[id, [x, y - 50]]] : [])),
  ),
  spots,
});
