import { type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    seek('touchPhoneShowNode'),
    wait(0.4),
    swipe('smovePhoneNode', 0, 120, 0.3),
    wait(4),
    seek('touchPhoneShowNode'),
    wait(0.6),
    tap('smovePhoneNode'),
    wait(0.6),
    ...seekAll(1, 2, 3, 4, 5, 6, 7, 8, 9, 10),
    seek('smoveNode', [swipe('smoveNode', 90, 0, 0.3)]),
    wait(0.3),
    ...seekAll(11),
  ],
} satisfies Solution;
