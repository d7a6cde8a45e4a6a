/*
 * Plays the level through to the win as one flat list of taps, swipes, drags and waits, carried
 * out from top to bottom.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The `flatMap` makes six steps of 8, 5 and 4: a drag of the jar to each, followed by a wait of
 * 0.6.
 */
export default {
  win: [
    ...seekAll(1),
    seek('2_touchShowNode'),
    wait(1),
    seek('2_touchShowNode', [swipe('2_touchShowNode', 0, 70, 0.3)]),
    wait(0.4),
    ...seekAll(6),
    seek('visor', [swipe('visor', 0, 120)]),
    seek('jar'),
    ...seekAll(10),
    seek('9_touchShowNode'),
    wait(1),
    seek('9_touchShowNode', [swipe('9_touchShowNode', -60, 0, 0.3)]),
    seek('8_touchShowNode'),
    seek('jar', [drag('jar', 'kid')]),
    wait(1),
    ...[8, 5, 4].flatMap((id) => [seek('jar', [drag('jar', `${id}_touchShowNode`)]), wait(0.6)]),
    seek('roller', [swipe('roller', -120, 0)]),
    seek('weed', [swipe('weed', 120, 0)]),
  ],
} satisfies Solution;
