/*
 * One winning run, as a list of moves carried out in turn.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * The order matters: luggage, boxes, leg, leghair, book and wheel start inactive in the scene, so
 * the swipe, tap or hold that uncovers them stands before their drag.
 */
export default {
  win: inTurn(
    swipe('left', 0, 90),
    ...[1, 2, 3].map((k) => drag(`luggage${k}`, 'hatch')),
    swipe('right', 0, 90),
    drag('box1', 'hatch'),
    ...[1, 2, 3].map((k) => drag(`clothing${k}`, 'hatch')),
    drag('hair', 'hatch'),
    swipe('skirt', 0, -80),
    drag('leg', 'hatch'),
    swipe('trousers', 0, -80),
    drag('leghair', 'hatch'),
    drag('medicine', 'yanli_box'),
    drag('money', 'hatch'),
    drag('cotton', 'coder_box'),
    drag('laptop', 'hatch'),
    drag('cola', 'hatch'),
    tap('bag'),
    drag('book', 'hatch'),
    tap('jizhang', { hold: 0.8 }),
    drag('wheel', 'hatch'),
    wait(0.5),
  ),
} satisfies Solution;
