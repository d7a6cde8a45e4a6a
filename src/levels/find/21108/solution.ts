/*
 * Plays the level from yesterday's picture to the twelfth find.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Each of these finds opens a close-up, which has to be tapped away before the next move.
 */
const near = (id: number, picture: string) => [seek(`${id}_touchShowNode`), wait(0.4), tap(picture), wait(1.2)];

/**
 * 7 needs 3, so its first seek comes too early and seekAll takes it again.
 */
export default {
  win: [
    seek('before'),
    wait(1),
    tap('img_before'),
    wait(0.5),
    seek('7_touchShowNode'),
    wait(1),
    ...near(1, 'img_ticket'),
    ...near(2, 'img_papper'),
    ...near(3, 'img_phone'),
    seek('lid', [swipe('lid', 0, 80)]),
    wait(0.4),
    seek('node_close'),
    wait(1),
    seek('5_touchShowNode'),
    wait(1),
    seek('dust', [drag('dust', '5_touchShowNode')]),
    wait(1),
    ...seekAll(4, 6, 7, 8, 9, 10, 11),
    wait(2.5),
    ...seekAll(12),
  ],
} satisfies Solution;
