/*
 * Plays the room through to all twelve finds, using drops where a find has one and moving each
 * cover before what lies behind it.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The first swipe at the door comes too early, since its rule needs find 12; only after the stone
 * has scratched the glass does the second one bare 5 and 6. The curtain is swiped 130, beyond the
 * 100 its rule asks for.
 */
export default {
  win: [
    ...seekAll(1),
    seek('3_touchShowNode', [drag('3_touchShowNode', 'tenant')]),
    wait(1),
    seek('2_touchShowNode'),
    wait(2),
    seek('tea', [drag('tea', 'tenant')]),
    wait(1),
    seek('8_touchShowNode'),
    wait(2),
    seek('salt', [drag('salt', '8_touchShowNode')]),
    wait(0.4),
    ...seekAll(9),
    seek('5_moveShowNode', [swipe('5_moveShowNode', 90, 0)]),
    wait(2),
    seek('12_touchShowNode', [drag('12_touchShowNode', '5_moveShowNode', { at: [0, -60] })]),
    wait(1),
    seek('flask', [drag('flask', '7_touchShowNode')]),
    wait(1),
    seek('crack'),
    wait(0.3),
    ...seekAll(4),
    seek('13_moveShowNode', [swipe('13_moveShowNode', 130, 0)]),
    wait(0.4),
    ...seekAll(10, 11),
    seek('5_moveShowNode', [swipe('5_moveShowNode', 90, 0)]),
    wait(0.4),
    ...seekAll(5, 6),
  ],
} satisfies Solution;
