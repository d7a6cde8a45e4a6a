/*
 * Scripts one winning play and three losing ones as lists of moves and waits. They share their
 * beginnings, so a changed opening is corrected in one place.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { inTurn, seek } from '../../../common/level/moves.ts';

const pick = (name: string) => [...inTurn(seek(name)), wait(5)];
const toAwards = [wait(7), ...pick('btn1'), swipe('move_1', 80, 0), wait(0.6)];
/**
 * Skips `opens`, which the win seeks; in the scene reached here both buttons lose.
 */
const toThird = [...toAwards, ...pick('touch_1')];

export default {
  win: [
    ...toAwards,
    seek('opens'),
    wait(4),
    ...pick('touch_1'),
    ...inTurn(seek('touch_2')),
    wait(3),
    ...inTurn(drag('pen', 'touch_2')),
    wait(5),
    ...inTurn(seek('silent')),
    wait(4),
    ...inTurn(seek('lid')),
    wait(3),
    ...inTurn(seek('touch_3')),
    wait(7),
  ],
  lose: [
    [wait(7), ...inTurn(seek('btn2')), wait(2)],
    [...toThird, ...inTurn(seek('btn1')), wait(2)],
    [...toThird, ...inTurn(seek('btn2')), wait(2)],
  ],
} satisfies Solution;
