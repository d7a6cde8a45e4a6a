/*
 * Plays the level as timed moves. Both endings share toVerdict, which seats the four suspects,
 * finds the clues and questions three of them; win and lose differ only in the cards then put into
 * the answer.
 */
import { drag, type Move, type Solution, swipe, tap, wait } from '../../../common/contract.ts';

/**
 * A find needs 3.2 seconds before the next move, while open waits just 0.4.
 */
const find = (...names: string[]): Move[] => names.flatMap((name) => [tap(name), wait(3.2)]);
const open = (...names: string[]): Move[] => names.flatMap((name) => [tap(name), wait(0.4)]);
const question = (who: string): Move[] => [drag(`${who}Card`, 'people/shadow'), wait(1.6)];
/**
 * The place in the list picks the slot: answer('37', '2') drags pick_37 to answer_0 and pick_2 to
 * answer_1, so the order of the ids counts.
 */
const answer = (...ids: string[]): Move[] => ids.flatMap((id, i) => [drag(`pick_${id}`, `answer_${i}`), wait(0.4)]);
/**
 * Covers go first: move_3_3 is swiped before touch_3_3 is tapped, because that one starts
 * inactive, and move_4_3 before touch_4_3.
 */
const toVerdict: Move[] = [
  wait(0.6),
  ...['auntie', 'rival', 'judge', 'lad'].flatMap((who, i) => [drag(`${who}Card`, `people${i + 1}/shadow`), wait(0.3)]),
  drag('taste', 'touch_1_2'),
  wait(3.2),
  drag('touch_1_4', 'people1'),
  wait(3.2),
  ...find('touch_1_1'),
  ...open('touch_1_3'),
  ...find('touch_1_3_big'),
  wait(7),
  ...question('judge'),
  swipe('move_3_3', 0, 70),
  wait(0.4),
  ...open('touch_3_3'),
  ...find('touch_3_3_big', 'touch_3_2'),
  drag('touch_3_2', 'real2'),
  wait(3.2),
  ...find('touch_3_4'),
  drag('touch_3_1', 'touch_3_2'),
  wait(3.2),
  wait(8),
  ...question('rival'),
  ...find('touch_2_4'),
  drag('flower', 'touch_2_2'),
  wait(3.2),
  drag('touch_2_1', 'real1'),
  wait(3.2),
  ...open('touch_2_3'),
  ...find('touch_2_3_big'),
  wait(8),
  ...question('lad'),
  ...open('move_4_3'),
  ...find('touch_4_3', 'touch_4_2'),
  ...open('touch_4_4'),
  ...find('touch_4_4_big'),
  drag('touch_4_1', 'touch_4_2'),
  wait(3.2),
  wait(8),
];

export default {
  win: [...toVerdict, ...answer('37', '2', '4', '1'), tap('sumbit')],
  lose: [
    [...toVerdict, ...answer('37', '10', '12', '9'), tap('sumbit')],
    // Three of four are not enough.
    [...toVerdict, ...answer('37', '2', '38', '1'), tap('sumbit')],
  ],
} satisfies Solution;
