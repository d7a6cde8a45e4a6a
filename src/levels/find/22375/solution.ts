/*
 * Plays the level through to the win as one fixed list of moves, with waits where something has to
 * settle before the next move.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Finds 1 and 2 are sought twice, the second time after the nuts and the window. Corn goes before
 * 3, box and bag before 7, and the father to the door before 12.
 */
export default {
  win: [
    ...seekAll(2),
    wait(1),
    ...seekAll(1),
    wait(1),
    seek('nuts', [drag('nuts', 'thing1')]),
    wait(1),
    ...seekAll(1, 5, 6, 9),
    seek('boat'),
    wait(1),
    seek('muji', [drag('yumi', 'muji')]),
    wait(0.4),
    ...seekAll(3),
    seek('boxTouchNode'),
    wait(0.3),
    seek('daiziNode1'),
    wait(0.3),
    ...seekAll(7),
    seek('chuangPoTouchNode'),
    wait(1.5),
    ...seekAll(11, 2),
    seek('diqiTouchNode'),
    wait(0.3),
    ...seekAll(10, 8),
    seek('men', [drag('baba', 'men')]),
    wait(0.4),
    ...seekAll(12),
  ],
} satisfies Solution;
