/*
 * Plays the level to its win as one flat list of moves. In each of the five scenes both puts the
 * two cards in place first, then taps and drags work through the things there, and a longer wait
 * follows every scene but the last.
 */
import { drag, type Move, type Solution, tap, wait } from '../../../common/contract.ts';

/**
 * In scene 2 she stands on the left, so the two targets change places.
 */
const both = (scene: number): Move[] => [
  wait(0.6),
  drag(`him${scene}Card`, scene === 2 ? 'people2/shadow' : 'people1/shadow'),
  wait(0.3),
  drag(`her${scene}Card`, scene === 2 ? 'people1/shadow' : 'people2/shadow'),
  wait(0.5),
];
/**
 * Two names give four moves: tap, wait 2.4, tap, wait 2.4.
 */
const find = (...names: string[]): Move[] => names.flatMap((name) => [tap(name), wait(2.4)]);
/**
 * For taps that are followed up at once, such as touch_1_1 before touch_1_1_big.
 */
const open = (name: string): Move[] => [tap(name), wait(0.4)];

export default {
  win: [
    ...both(1),
    drag('touch_1_3', 'he1'),
    wait(2.4),
    ...find('touch_1_3', 'touch_1_4', 'touch_1_2'),
    ...open('touch_1_1'),
    ...find('touch_1_1_big'),
    wait(5),
    ...both(2),
    ...find('touch_2_1', 'touch_2_2', 'touch_2_4'),
    drag('touch_2_3', 'she2'),
    wait(2.4),
    ...open('touch_2_3'),
    ...find('touch_2_3_big'),
    wait(8),
    ...both(3),
    ...find('bus', 'touch_3_3'),
    drag('shoe', 'she3'),
    wait(2.4),
    drag('shoe', 'touch_3_4'),
    wait(2.4),
    ...open('touch_3_1'),
    ...find('touch_3_1_big'),
    ...open('touch_3_2'),
    ...open('touch_3_20'),
    ...find('touch_3_2_big'),
    wait(8),
    ...both(4),
    drag('touch_4_2', 'he4'),
    wait(2.4),
    ...find('board', 'touch_4_1', 'touch_4_2', 'touch_4_3'),
    ...open('touch_4_4'),
    ...find('touch_4_4_big'),
    wait(8),
    ...both(5),
    ...find('touch_5_1', 'touch_5_2', 'touch_5_3'),
  ],
} satisfies Solution;
