/*
 * Plays the level to its win with lens, drags and taps. The drop on the bed must come before finds
 * 4 and 11, which it uncovers.
 */
import { depends, drag, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import { lookAt } from '../../../common/find/findSolution.ts';
import { LENS } from '../../../common/find/lens.ts';

/**
 * Decides when the move is played: if the thing is already showing, the lens is skipped.
 */
const near = (id: number, thing: string): Move =>
  depends((level) => (level.find(thing)?.activeInTree ? [tap(thing)] : [...lookAt(id), wait(0.4), tap(thing)]));

export default {
  win: [
    ...lookAt(9, 12, 10, 1, 2),
    wait(0.6),
    drag('104_touchShowNode', 'measure'),
    wait(2),
    drag('104_touchShowNode', 'seat'),
    wait(2),
    ...[5, 6].flatMap((id) => [...lookAt(id), tap(LENS), tap(LENS), wait(1.2)]),
    drag('104_touchShowNode', 'bed'),
    wait(1),
    ...lookAt(4, 11),
    near(7, 'slip'),
    wait(1),
    near(8, 'alarms'),
  ],
} satisfies Solution;
