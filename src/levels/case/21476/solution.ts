/*
 * Plays the case through to both endings; both share the moves of scene 1.
 */
import { drag, type Move, type Solution, tap, wait } from '../../../common/contract.ts';

/**
 * The 2.4 after each tap outlasts the hold of 2 that index.ts gives these clues.
 */
const clues = (...names: string[]): Move[] => [wait(0.5), ...names.flatMap((name) => [tap(name), wait(2.4)])];
const toFirst: Move[] = [...clues('soil', 'leaf'), drag('can', 'leaf'), wait(2.9), drag('badge', 'bow'), wait(4.9)];

export default {
  win: [
    ...toFirst,
    tap('女员工'),
    wait(6),
    ...clues('money', 'medicine'),
    // The medicine in the row is the answer.
    tap('answerItemNode'),
    wait(12.5),
    ...clues('ivy'),
    drag('lying', 'gap'),
    wait(4),
    ...clues('trail'),
    wait(2.5),
    tap('被排挤'),
  ],
  lose: [[...toFirst, tap('女员工'), wait(6), tap('btnBao'), wait(3), tap('钱')]],
} satisfies Solution;
