/*
 * Plays the level through to its end, with waits between the moves for the animations.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The bell, the marbles, the duster and the carving come first because goods depend on them, and 7
 * goes before 5, which needs it.
 */
export default {
  win: [
    seek('goods3'),
    wait(0.6),
    seek('goods2'),
    wait(1.2),
    seek('duster'),
    wait(0.6),
    seek('carving'),
    wait(0.6),
    seek('goods1', [drag('goods1', 'debtor')]),
    wait(0.4),
    ...[2, 3, 4, 6, 7, 5, 8, 10].flatMap((id) => [
      seek(`goods${id}`, [seek('creditor', [drag(`goods${id}`, 'creditor')])]),
      wait(0.4),
    ]),
    seek('goods9'),
    wait(7),
    seek('glassBox', [drag('node_hammer', 'glassBox')]),
  ],
} satisfies Solution;
