/*
 * Every run goes through the three shops in the same way and differs only in the kiln it picks at
 * the end, which gives one win and two losses.
 */
import { drag, type Move, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { inTurn, seek, seekInTurn } from '../../../common/level/moves.ts';

/** From the counter up to the sign, and to and fro on it. */
const wipe: Move = {
  do: 'path',
  on: 'plaque2',
  through: [[244, -330], ...Array.from({ length: 8 }, (_, i) => [i % 2 ? 90 : -90, 0] as const)],
  seconds: 4,
};
const compare = (shard: string, onto: string) => [...inTurn(seek(shard, [drag(shard, onto)])), wait(1)];
/**
 * Each cover goes before the clue behind it is sought, since that clue is inactive until then.
 */
const toChoice = [
  ...seekInTurn('touch_mouse', 'touch_crib'),
  ...compare('shard0', 'touch_hand'),
  seek('window1', [swipe('window1', 70, 0)]),
  wait(0.4),
  ...seekInTurn('touch_graveView'),
  wait(9),
  ...seekInTurn('touch_bucket', 'touch_hold'),
  ...compare('shard1', 'touch_glue'),
  seek('paperNode', [swipe('paperNode', 120, 0)]),
  wait(0.5),
  ...seekInTurn('touch_view'),
  wait(9),
  ...seekInTurn('touch_electricWire', 'touch_smallPhone'),
  wait(0.3),
  tap('touch_bigPhone'),
  wait(2),
  ...compare('shard2', 'touch_rabbish'),
  wipe,
  wait(1),
  ...seekInTurn('touch_plaque'),
  wait(10),
];
/**
 * A swipe of 200 is enough to turn a page: index.ts adds a third of a page, and 533 of 1000 rounds
 * to the next one. The pause outlasts the 0.25 of the turn.
 */
const leaf = (way: number, times: number) =>
  Array.from({ length: times }, () => [swipe('imgParentNode', way, 0), wait(0.6)]).flat();
/** Leafs through all stalls, back to one, and takes it. */
const choose = (i: number) => [
  ...toChoice,
  wait(4),
  ...leaf(-200, 2),
  ...leaf(200, 3 - i),
  ...inTurn(tap(`touch_button${i}`)),
  wait(5),
];

/**
 * For the second kiln, two swipes forward and 3 - 2 = 1 back end at its stall.
 */
export default { win: choose(2), lose: [choose(1), choose(3)] } satisfies Solution;
