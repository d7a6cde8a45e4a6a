/*
 * Plays the level through to a win and, separately, to a loss, as lists of timed moves on nodes
 * named in the scene.
 */
import { drag, type Move, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Returns a list, so callers must spread it among their moves.
 */
const put = (thing: string, place: string): Move[] => [drag(thing, place), wait(0.4)];

/**
 * The rug is swiped away before the ring is dragged, and the dryer goes to the fog before the
 * kitten is used, because ring and kitten start inactive.
 */
export default {
  win: [
    wait(5),
    ...put('wig', 'role2'),
    wait(1),
    ...put('wig', 'role1'),
    ...put('rose', 'role1'),
    ...put('hat', 'role1'),
    wait(1),
    ...put('hat', 'role2'),
    ...put('scarf', 'role1'),
    wait(2),
    swipe('rug', -80, 0),
    wait(0.3),
    ...put('ring', 'role1'),
    ...put('dryer', 'fog'),
    wait(0.4),
    ...put('kitten', 'role1'),
    ...put('broom', 'pile2'),
    wait(5),
    tap('tie'),
    wait(0.3),
    ...put('tie', 'role1'),
    ...put('silk', 'role2'),
    tap('lights'),
    wait(0.3),
    tap('8_touchShowNode'),
    wait(0.4),
    tap('btnClick_dayShow'),
  ],
  lose: [[wait(5), ...put('dryer', 'role2'), wait(1), seek('sale', put('sale', 'role2'))]],
} satisfies Solution;
