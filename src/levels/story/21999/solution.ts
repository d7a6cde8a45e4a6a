/*
 * Lists the moves that win this level, in the order in which they are made. Three helpers build
 * the groups that recur, and each of them returns an array, so it is spread into the one flat
 * list.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { inTurn, seek } from '../../../common/level/moves.ts';

/**
 * The position in the call decides the place, counted from 1: stand('her5', 'him5') drags her5Card
 * to people1/shadow and him5Card to people2/shadow.
 */
const stand = (...people: string[]) =>
  people.flatMap((who, i) => [drag(`${who}Card`, `people${i + 1}/shadow`), wait(0.4)]);
const clues = (...names: string[]) => [...inTurn(...names.map((name) => seek(name))), wait(6)];
/**
 * The first argument is both what is sought and what is dragged.
 */
const fits = (what: string, where: string) => [seek(what, [drag(what, where)]), wait(3)];

export default {
  win: [
    wait(0.6),
    drag('him1Card', 'people2/shadow'),
    wait(2),
    ...stand('him1', 'her1', 'pal1'),
    ...clues('touch_1_1', 'touch_1_2'),
    ...fits('people2', 'touch_1_2'),
    ...fits('people1', 'touch_1_2'),
    wait(4),
    ...stand('him2', 'her2', 'pal2'),
    ...clues('touch_2_1', 'touch_2_2'),
    seek('touch_2_2', [swipe('touch_2_2', 90, 0)]),
    wait(4),
    ...clues('touch_2_3'),
    ...fits('bill', 'touch_2_4'),
    wait(4),
    ...stand('her3', 'pal3'),
    ...clues('touch_3_1', 'touch_3_2', 'touch_3_3', 'touch_3_4'),
    ...fits('touch_3_5', 'people1'),
    wait(3),
    ...stand('him4', 'her4', 'pal4'),
    ...fits('people1', 'touch_4_1'),
    ...fits('people3', 'touch_4_1'),
    ...fits('touch_4_2', 'touch_4_4'),
    ...clues('touch_4_3', 'touch_4_4'),
    drag('him5Card', 'people1/shadow'),
    wait(2),
    ...stand('her5', 'him5'),
    seek('touch_5_1'),
    ...fits('touch_5_3', 'people1'),
    seek('touch_5_2'),
    wait(0.3),
    tap('touch_5_2_big'),
    wait(1.5),
  ],
} satisfies Solution;
