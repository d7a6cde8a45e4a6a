import { type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 2, 4, 5, 6, 7, 9, 10, 11),
    seek('smoveNode', [swipe('smoveNode', 0, 90, 0.3)]),
    wait(0.3),
    ...seekAll(8),
    seek('19'),
    wait(0.3),
    ...seekAll(3),
    seek('touchPhoneShowNode'),
    wait(0.4),
    tap('chat'),
  ],
} satisfies Solution;
