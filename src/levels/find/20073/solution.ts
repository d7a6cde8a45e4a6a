/*
 * Plays the level through by name, once to a win and once to a loss, as flat lists of moves with
 * pauses between the steps.
 */
import { seekAll } from '../../../common/find/findSolution.ts';
import { drag, type Move, type Solution, seek, tap, wait } from '../../../common/level/moves.ts';

/**
 * The hammer is dragged only after the close-up has been opened and tapped.
 */
const smash = (thing: string, view: string): Move[] => [
  tap(thing),
  wait(0.4),
  tap(view, { at: [0, 380] }),
  wait(0.3),
  drag('hammer', thing),
  wait(0.5),
];

/**
 * The cover lies over the pc, so it's tapped before the pc is smashed.
 */
export default {
  win: [
    ...smash('tv', 'tvNode'),
    tap('cover'),
    wait(0.2),
    ...smash('pc', 'pcNode'),
    drag('bucket', 'dragon'),
    wait(0.3),
    drag('fan', 'dragon'),
    wait(0.3),
    drag('cake', 'dragon'),
    wait(0.3),
    tap('cloth'),
    wait(0.3),
    ...seekAll(8, 1, 7, 9, 11, 12),
    seek('2_touchShowNode'),
    wait(0.4),
    tap('lastPage'),
    wait(1),
    wait(6),
    tap('113_touchShowNode'),
  ],
  lose: [[...seekAll(14, 15), tap('cloth'), wait(0.3), ...seekAll(16)]],
} satisfies Solution;
