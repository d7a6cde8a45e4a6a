/*
 * Wins the stage in order: the places in the room, the remote onto fake2, then the four on the
 * page.
 */
import { depends, drag, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import { lookAt } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Chosen when the move is played: once 'live' is open, changeMap2 is not sought again.
 */
const onPage = (id: number): Move =>
  depends((level) => {
    const found = tap(`${id}_touchShowNodemap2`);
    return level.find('live')?.active ? [found] : [seek('changeMap2'), wait(0.4), found];
  });

export default {
  win: [
    ...lookAt(1, 2, 3, 4, 1, 5, 6),
    seek('remote', [drag('remote', 'fake2')]),
    wait(1),
    ...[7, 8, 9, 10].flatMap((id) => [onPage(id), wait(0.4)]),
    wait(3),
  ],
} satisfies Solution;
