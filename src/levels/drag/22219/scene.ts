/*
 * Sets ten places in two rows of five on the street, with the cat's below them. The row helper
 * follows the same drops as the painted windows, so people and houses stay aligned. Closing leads
 * to the meeting, where the ball sits.
 */
import { actor, lastScene, screenSpot, sprite, standing, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import { DROPS } from './street.ts';
import texts from './texts.ts';

/** Upstairs, and at the doors. */
const row = (y: number, ids: readonly number[]) =>
  Object.fromEntries(ids.map((id, i) => [id, [(i - 2) * 146, y - (DROPS[i] ?? 0)] as const]));

export default stripScene({
  id: -22219,
  level,
  texts,
  board: [sprite('wall=wall')],
  frame: 'seat',
  size: [108, 122],
  sizes: { 18: [360, 420] },
  clues: [0, -62],
  plates: false,
  spots: { ...row(230, [1, 2, 3, 4, 5]), ...row(34, [6, 7, 8, 9, 10]), 18: [0, -292] },
  innocent: [standing('dog', [-286, -330]), standing('sparrow', [284, -310], { scale: 1.2 })],
  above: [lastScene('meeting', actor('ball', screenSpot(500, 1272), { scale: 0.94 }))],
});
