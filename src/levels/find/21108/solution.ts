import { type Solution, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek, swipe } from '../../../common/level/moves.ts';

const near = (id: number, picture: string) => [seek(`${id}_touchShowNode`), wait(0.4), tap(picture), wait(1.2)];

export default {
  win: [
    ...near(1, 'img_ticket'),
    ...near(2, 'img_papper'),
    ...near(3, 'img_phone'),
    seek('lid', [swipe('lid', 0, 80)]),
    wait(0.4),
    ...seekAll(5, 4, 6, 7, 8, 9, 10, 11),
    wait(2.5),
    ...seekAll(12),
  ],
} satisfies Solution;
