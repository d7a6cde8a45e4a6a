/*
 * Two walkthroughs of level 22164, built from shared stretches of moves. Both begin with `room`
 * and go through `names`; the winning one looks behind the fist for the note, the losing one
 * behind the purse, and their first three answers differ.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seek, seekInTurn } from '../../../common/level/moves.ts';

const push = (name: string, x: number, y: number) => [seek(name, [swipe(name, x, y)]), wait(0.4)];
/**
 * The place in the list picks the slot: `answer('13', '7')` drags `pick_13` to `answer_0`, then
 * `pick_7` to `answer_1`.
 */
const answer = (...ids: string[]) => ids.flatMap((id, i) => [drag(`pick_${id}`, `answer_${i}`), wait(0.4)]);
/**
 * The order counts: `touch_1_11` and `item_110` start inactive, so fridge and robes come first.
 */
const room = [
  wait(5),
  ...seekInTurn('touch_1_1'),
  wait(0.3),
  tap('touch_1_1_big'),
  wait(2.3),
  ...seekInTurn('touch_1_2', 'touch_1_4', 'touch_1_9', 'touch_1_7', 'touch_1_8', 'touch_1_111'),
  wait(0.3),
  ...seekInTurn('touch_1_11'),
  wait(2),
  drag('touch_1_11', 'item_2_1'),
  wait(1),
  seek('touch_1_6', [drag('touch_1_6', 'item_2_1')]),
  wait(1),
  seek('touch_1_5', [drag('touch_1_5', 'item_2_1')]),
  wait(1),
  seek('touch_1_3', [drag('touch_1_3', 'touch_1_8')]),
  wait(1),
  ...push('move_1_110', 60, 0),
  ...seekInTurn('item_110'),
  wait(5),
  seek('22', [drag('touch_1_10', '22')]),
  wait(2),
];
const note = [...push('move_1_13', 0, 60), ...seekInTurn('touch_1_13'), wait(0.3), tap('touch_1_13_big')];
const keys = [...push('move_1_12', 0, 60), ...seekInTurn('touch_1_12')];
const names = [
  wait(12),
  ...['2', '3', '5', '4'].flatMap((id) => [seek(`card_${id}`, [drag(`card_${id}`, `item_2_${id}`)]), wait(1)]),
  wait(7),
];

export default {
  win: [...room, ...note, ...names, ...answer('13', '7', '16', '1'), tap('sumbit'), wait(3)],
  lose: [[...room, ...keys, ...names, ...answer('4', '3', '18', '1'), tap('sumbit'), wait(2)]],
} satisfies Solution;
