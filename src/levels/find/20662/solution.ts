/*
 * Plays the bus level as an ordered list of touches, drags and waits.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * `baobao` has to be opened before the corn can be dragged, and find 3 waits until the gull has
 * been fed, so these steps cannot change places.
 */
export default {
  win: [
    seek('8_touchShowNode'),
    wait(1),
    seek('laptopBag'),
    wait(1),
    ...seekAll(4, 6, 7, 9),
    seek('printer'),
    wait(1),
    ...seekAll(12),
    seek('baobao'),
    wait(1),
    seek('thing2', [drag('thing2', '8_touchShowNode')]),
    wait(1),
    ...seekAll(3),
    seek('badge', [swipe('badge', 90, 0, 0.3)]),
    seek('boss', [tap('boss', { at: [0, 300] })]),
    wait(2),
    seek('driver'),
    wait(1.5),
    seek('boss', [tap('boss', { at: [0, 300] })]),
  ],
} satisfies Solution;
