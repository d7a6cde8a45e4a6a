import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seek, seekAll } from '../../../common/level/moves.ts';

const look = (at: string, id: number) => [seek(at, [drag('59_touchShowNode', at)]), wait(0.5), ...seekAll(id)];

export default {
  win: [
    ...seekAll(6, 1, 3, 4, 7, 10, 11),
    seek('102_touchShowNode', [swipe('102_touchShowNode', 0, 60)]),
    wait(0.4),
    ...seekAll(5),
    seek('202_touchShowNode', [drag('202_touchShowNode', '44')]),
    wait(0.4),
    ...seekAll(8),
    ...look('crumbs', 2),
    ...look('dots', 9),
    ...look('glint', 12),
  ],
} satisfies Solution;
