/*
 * Plays the level through to its win in one fixed run: three cards go to three girls, the clues
 * are found, and then things are carried to whoever they work on.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seek, seekInTurn } from '../../../common/level/moves.ts';

/**
 * The pause follows the drag, so the clock has done its work on one girl before it goes to the
 * next.
 */
const carry = (name: string, to: string) => [seek(name, [drag(name, to)]), wait(6)];

export default {
  win: [
    wait(0.6),
    ...['left', 'middle', 'right'].flatMap((who) => [drag(`${who}Card`, `${who}Girl/shadow`), wait(0.4)]),
    wait(22),
    ...seekInTurn('空调温度', '面红耳赤'),
    seek('抽屉'),
    wait(0.3),
    ...seekInTurn('光盘'),
    seek('帅哥照片', [drag('lipstick', '帅哥照片')]),
    wait(3),
    ...['left', 'middle'].flatMap((who) => [seek('黄瓜', [drag('黄瓜', who)]), wait(3)]),
    wait(9),
    ...carry('时钟', 'rightGirl'),
    ...carry('时钟', 'leftGirl'),
    seek('地毯', [swipe('地毯', -80, 0)]),
    wait(0.4),
    ...carry('试卷', 'rightGirl'),
    ...carry('相机', 'middleGirl'),
    wait(3),
    tap('美容仪放大'),
  ],
} satisfies Solution;
