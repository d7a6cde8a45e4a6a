/*
 * Plays the level through its endings. Each run begins with the same moves up to the choice and
 * branches only after it, so a change to the shared part touches every run.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

const toChoice = [
  ...inTurn('team'),
  wait(2.5),
  ...inTurn(
    swipe('touch_1_7', 0, 60),
    'touch_1_6',
    drag('touch_1_4', 'boulder'),
    drag('touch_1_5', 'team'),
    drag('touch_1_2', 'thorny'),
    swipe('touch_1_1', -90, 0),
    // The phone comes out from under the rock.
    wait(1),
    drag('touch_1_3', 'lizard'),
    'touch_1_3_big',
  ),
  wait(8),
  ...inTurn('touch_2_3', 'touch_2_1', 'touch_2_2'),
  wait(5),
];

/**
 * Tapping 'touch_2_5' straight after the choice is a losing run; the winning one first drags
 * 'move2_1' to 'team' and then to 'touch_2_1'.
 */
export default {
  win: [
    ...toChoice,
    drag('move2_1', 'team'),
    wait(3),
    drag('move2_1', 'touch_2_1'),
    wait(0.5),
    ...inTurn(tap('touch_2_5')),
    wait(2),
  ],
  lose: [
    [...toChoice, tap('touch_2_4'), wait(2)],
    [...toChoice, tap('touch_2_5'), wait(2)],
  ],
} satisfies Solution;
