/*
 * Lists the moves that win the level and four ways to lose it, built from shared stretches so that
 * winning and losing runs can't drift apart.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

const morning = [
  'touch_door',
  'touch_out',
  drag('move_towel', 'mirror'),
  'touch_gate',
  'touch_wife',
  'touch_clock',
  'touch_medicine',
];
/**
 * The glasses have to come first: right_floor straight after the morning is among the losing runs.
 */
const noon = [
  drag('move_glasses', 'nose'),
  'right_floor',
  'touch_email2',
  'touch_landlord',
  wait(3),
  'lamp',
  'touch_landlord',
];

export default {
  win: inTurn(
    ...morning,
    ...noon,
    'pokeKe',
    'touch_tv',
    'touch_fruit',
    'touch_table',
    swipe('move_paper', -90, 0),
    'touch_work',
  ),
  lose: [
    inTurn('touch_door', 'touch_switch'),
    inTurn('touch_door', 'touch_out', 'touch_gate'),
    inTurn(...morning, 'error_floor'),
    inTurn(...morning, 'right_floor'),
  ],
} satisfies Solution;
