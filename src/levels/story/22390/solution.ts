/*
 * Plays the level through to one win and two losses. All three begin with toThink, so a changed
 * step or wait there shifts every ending.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { seek, seekInTurn } from '../../../common/level/moves.ts';

const toThink = [
  ...seekInTurn('touch_30', 'touch_29', 'touch_32', 'touch_34', 'touch_37'),
  wait(12),
  seek('touch_31', [drag('touch_31', 'touch_38')]),
  wait(1),
  ...seekInTurn('touch_38', 'touch_33', 'touch_36'),
  seek('touch_35', [drag('touch_35', 'ren')]),
  wait(9),
];
/**
 * Half a second passes after each load. move_5 is carried last, when all three boxes have gone
 * onto it.
 */
const carry = (name: string, to: string) => [seek(name, [drag(name, to)]), wait(0.5)];

export default {
  win: [
    ...toThink,
    ...carry('decoy', 'touch_33'),
    wait(2),
    drag('move_4', 'touch_33'),
    wait(5),
    ...carry('move_1', 'move_5'),
    ...carry('move_2', 'move_5'),
    ...carry('move_3', 'move_5'),
    ...carry('move_5', 'item_6'),
    seek('touch_6'),
    wait(3),
  ],
  lose: [
    [...toThink, ...seekInTurn('touch_2_1'), wait(2)],
    [...toThink, ...seekInTurn('touch_2_2'), wait(2)],
  ],
} satisfies Solution;
