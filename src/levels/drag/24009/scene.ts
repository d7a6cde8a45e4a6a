/*
 * Seats the twelve guests in a grid, moves them left by ASIDE to make room for the owner, and
 * hands the result to heartScene.
 */
import { actor, grid, heartScene, lastScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** On the right there is room for who has opened today. */
const ASIDE = 62;
/**
 * Ids stand in seating order, which is why 12 comes before 10; twins 4 and 5 fall in different
 * rows.
 */
const seats = grid(
  [
    [1, 2, 3, 4],
    [5, 6, 7, 8],
    [9, 12, 10, 11],
  ],
  [152, 172],
  188,
);

export default heartScene({
  id: -24009,
  level,
  texts,
  frame: 'nobodies',
  size: [124, 140],
  clues: [0, -74],
  plates: false,
  twins: [
    [4, 5],
    [8, 9],
  ],
  front: [sprite('closed=closed', { at: [0, 20], active: false })],
  above: [lastScene('openForAll')],
  innocent: [actor('owner', [292, -252], { scale: 0.84 })],
  spots: Object.fromEntries(Object.entries(seats).map(([id, [x, y]]): [string, XY] => [id, [x - ASIDE, y]])),
});
