/*
 * Holds the winning run of moves for its level, as taps, drags and swipes on named nodes, in the
 * order in which inTurn lists them.
 */
import { drag, inTurn, type Solution, swipe, tap } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    tap('face1Box'),
    drag('circle', 'face1Box'),
    tap('switchBox'),
    tap('face1Box'),
    tap('hand1Box'),
    drag('iron', 'ironBox'),
    drag('clothSmall', 'cloth1Box'),
    swipe('face2Box', 0, 60),
    drag('clothBig', 'cloth2Box'),
    swipe('face2Box', 0, 60),
    swipe('face2Box', 60, 0),
    swipe('barBox', -60, 0),
    swipe('cloth3Box', 0, 60),
    drag('glove', 'hand2Box'),
    drag('circle', 'cakeBox'),
    tap('hand3Box'),
  ),
} satisfies Solution;
