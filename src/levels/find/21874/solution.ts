import { type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

const close = (id: number, picture: string) => [seek(`${id}_touchShowNode`), wait(0.4), tap(picture), wait(1.2)];

export default {
  win: [
    seek('img_lingdai'),
    seek('node_wall'),
    wait(0.3),
    ...seekAll(2, 3, 4, 9, 10),
    seek('101_touchShowNode', [swipe('101_touchShowNode', 0, 90, 0.4)]),
    wait(0.3),
    ...seekAll(6),
    ...close(5, 'img_tv'),
    ...close(7, 'img_phone'),
    ...close(8, 'img_save'),
  ],
} satisfies Solution;
