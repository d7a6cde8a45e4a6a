/*
 * Plays the level to its win, handing over things in the order in which their owners come up.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';
import { LOST } from './queues.ts';

/** Until the next one has come. */
const claim = (id: number) => {
  const [thing = '', owner = ''] = LOST[id] ?? [];
  return [seek(thing, [drag(thing, owner)]), wait(2.6)];
};

/**
 * Masks and rose go to the wrong owner first, and to the right one later. Each bundle is swiped
 * before the claim of what lies in its drawer: baoguo2 before 9, baoguo1 before 5.
 */
export default {
  win: [
    seek('masks', [drag('masks', 'halved')]),
    wait(1),
    ...claim(2),
    seek('rose', [drag('rose', 'halved')]),
    wait(1),
    ...[6, 1, 4].flatMap(claim),
    seek('baoguo2', [swipe('baoguo2', 0, -60)]),
    ...[9, 10].flatMap(claim),
    seek('baoguo1', [swipe('baoguo1', 0, -60)]),
    ...[5, 7, 8, 11, 3].flatMap(claim),
    ...seekAll(12),
  ],
} satisfies Solution;
