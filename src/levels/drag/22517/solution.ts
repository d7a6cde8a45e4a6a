/*
 * Plays the level by looking at its present state before each turn instead of following a fixed
 * list. A turn takes the last loose thing in drawing order, gets it ready if it is not yet fit to
 * be laid, and otherwise leaves it to layPieces; when nothing is loose it taps for more.
 */
import { depends, drag, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

/** What a player tries first, and is told by his mother. */
const trial = (key: string, then: Move): Move[] => [drag(`bg/${key}`, `root0/${key}`), wait(0.4), then, wait(0.4)];

/** One thing at a time: out of the bag, flat, together, and in. */
const pack = depends((level) => {
  const pieces = level.find('bg');
  // Once everything has its place, the turns left over from the 40 only wait.
  if (pieces?.children.every(({ data }) => data.place)) return [wait(0.1)];
  const loose = pieces?.inDrawingOrder.findLast(({ active, data }) => active && !data.place);
  if (!loose) return [tap('btn'), wait(0.8)];
  const { key, data } = loose;
  const isShut = (box: string) => level.find(box)?.child('lid')?.active;
  if (key.startsWith('c') && !data.isFlat) return trial(key, tap(`bg/${key}`));
  if (key === 'h1' && pieces?.child('h2')?.active) return [drag('bg/h1', 'bg/h2'), wait(0.4)];
  // The lid can come out before its pot, and the level joins them only when both are active, so it
  // is put aside and the next thing is called for.
  if (key === 'h1') return [drag('bg/h1', 'bg', { at: [-200, -180] }), tap('btn'), wait(0.8)];
  if (key === 'h2' && !data.isWhole) return trial(key, drag('bg/h2', 'bg/h1'));
  if (key.startsWith('y') && isShut('9')) return [tap('9')];
  if (key.startsWith('s') && isShut('12')) return trial(key, tap('12'));
  // The long wait leaves time for the things that the level lays by itself after one of their
  // kind.
  return [...layPieces(1), wait(1.4)];
});

export default { win: Array.from({ length: 40 }, () => pack) } satisfies Solution;
