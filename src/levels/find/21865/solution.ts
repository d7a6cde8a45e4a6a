import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    seek('1_touchShowNode'),
    wait(1),
    seek('9_touchShowNode'),
    wait(1),
    seek('noodles'),
    wait(1),
    seek('noodles', [drag('noodles', 'chengNuo')]),
    wait(1),
    seek('6_touchShowNode'),
    wait(1),
    ...seekAll(4, 5, 7, 10),
    seek('11_touchShowNode'),
    wait(1),
    seek('alarm', [drag('alarm', '11_touchShowNode')]),
    wait(1),
    ...seekAll(6),
    seek('milk', [drag('milk', '9_touchShowNode')]),
    wait(1),
    seek('smoveNode', [swipe('smoveNode', 0, 90, 0.3)]),
    wait(0.3),
    ...seekAll(8),
    seek('19'),
    wait(0.3),
    ...seekAll(3),
    seek('touchPhoneShowNode'),
    wait(0.4),
    tap('chat'),
    wait(2.6),
    seek('mask'),
    wait(1),
    ...seekAll(1),
  ],
} satisfies Solution;
