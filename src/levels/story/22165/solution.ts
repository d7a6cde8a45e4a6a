/*
 * Plays the level as lists of moves that grow out of one another. toCall is the common beginning,
 * toTide continues it as far as the wave, and each ending branches off one of the two.
 */
import { depends, drag, type Move, type Solution, swipe, wait } from '../../../common/contract.ts';
import { inTurn, seek, seekInTurn } from '../../../common/level/moves.ts';

const toCall = [
  ...inTurn(seek('ant', [drag('ant', 'touch_1_1')])),
  ...seekInTurn('touch_1_2', 'touch_1_5', 'touch_1_4'),
  ...inTurn(seek('pebble', [drag('pebble', 'touch_1_3')])),
  wait(9),
];
const toTide = [
  ...toCall,
  ...seekInTurn('touch_1_7'),
  wait(5),
  ...inTurn(seek('crab', [drag('crab', 'touch_2_1')])),
  wait(1),
  ...seekInTurn('touch_2_2', 'touch_2_3'),
  ...inTurn(seek('spade', [drag('spade', 'touch_2_4')])),
  wait(1),
  seek('move_2_5', [swipe('move_2_5', 60, 0)]),
  wait(0.4),
  ...seekInTurn('touch_2_5'),
  wait(9),
];
/** Jumps when the wave is as wanted. */
const jump = (up: boolean): Move =>
  depends((level) => (level.find('hailang')?.active === up ? [seek('touch_2_7')] : [wait(0.2), jump(up)]));
/** Waits for the other moment first, so that there is time to tap. */
const turn = (up: boolean): Move =>
  depends((level) => (level.find('hailang')?.active === up ? [wait(0.2), turn(up)] : []));

/**
 * turn(true) lets a wave that is already up pass first, so jump(true) taps at the start of the
 * next one; the pair with false loses in the same way.
 */
export default {
  win: [...toTide, turn(true), jump(true), wait(3)],
  lose: [
    [...toCall, ...seekInTurn('touch_1_6'), wait(2)],
    [...toTide, ...seekInTurn('touch_2_6'), wait(3)],
    [...toTide, turn(false), jump(false), wait(3)],
  ],
} satisfies Solution;
