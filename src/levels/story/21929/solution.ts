/*
 * Lists the moves that play the story to its win and to its three losses. The routes share their
 * beginnings: toWindow starts with toFree, so a change there reaches every ending.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { inTurn, seek, seekInTurn } from '../../../common/level/moves.ts';

/**
 * The robe and the sleeve are swiped off before the clues hung in the same areas are sought.
 */
const toFree = [
  wait(8),
  ...inTurn(
    seek('touch_tattoo'),
    seek('touch_head', [swipe('touch_head', 0, 60)]),
    seek('lunch', [drag('lunch', 'touch_blood')]),
  ),
  seek('clothes1', [swipe('clothes1', 0, 60)]),
  wait(0.4),
  ...seekInTurn('touch_symbol'),
  wait(8),
  ...seekInTurn('touch_broken', 'touch_brokenFoot', 'touch_barefoot'),
  seek('clothes2', [swipe('clothes2', 0, 60)]),
  wait(0.4),
  ...inTurn(
    seek('touch_bloodSteak', [drag('tissue', 'touch_bloodSteak')]),
    seek('charm', [drag('charm', 'touch_hair')]),
  ),
  wait(10),
];
/**
 * The swipe of -250 pulls the wall to the left, before anything in the cubicle is sought.
 */
const toWindow = [
  ...toFree,
  ...seekInTurn('host'),
  wait(3),
  swipe('touch_wall', -250, 0),
  wait(5),
  ...inTurn(seek('touch_scratch'), seek('touch_lock'), seek('touch_noBody')),
  wait(8),
];

/**
 * Button 3 stands in the cubicle, so its loss needs the longer route; the other two branch off in
 * free.
 */
export default {
  win: [...toWindow, ...inTurn(seek('touch_window')), wait(2)],
  lose: [
    [...toFree, ...inTurn(seek('touch_button1')), wait(2)],
    [...toFree, ...inTurn(seek('touch_button2')), wait(2)],
    [...toWindow, ...inTurn(seek('touch_button3')), wait(2)],
  ],
} satisfies Solution;
