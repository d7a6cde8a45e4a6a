/*
 * Plays the level through to a win. The book, the hammer and the lip balm are tried before the
 * player is in place, then again after it.
 */
import { drag, inTurn, type Solution, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('hammer4', 'mp3_box'),
    drag('book1', 'mp3_box'),
    wait(1),
    drag('lip5', 'lip5_box'),
    drag('mp3', 'mp3_box'),
    drag('book1', 'book1_box'),
    drag('cloth2', 'cloth2_box'),
    drag('hammer4', 'hammer4_box'),
    drag('lip5', 'lip5_box'),
    drag('pad6', 'pad6_box'),
    drag('cup7', 'water7_box'),
    drag('water7', 'toilet'),
    wait(0.5),
  ),
} satisfies Solution;
