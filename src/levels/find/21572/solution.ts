/*
 * Plays the level to its end, trying some wrong moves before the right ones, such as the biscuits
 * on the boy before the captain.
 */
import { drag, type Move, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The buttons are hidden until the closing shows them, so the tap has to wait for it.
 */
const choose = (who: string): Move[] => [wait(7), tap(who)];
/**
 * The pomelo must hit before 1 can go, so the first try at 1 comes too early; 10 needs all the
 * others and stays last.
 */
const luggage: Move[] = [
  ...seekAll(1),
  wait(0.8),
  seek('pomelo'),
  wait(0.8),
  seek('pomelo', [drag('pomelo', 'girl')]),
  wait(0.8),
  seek('pomelo', [drag('pomelo', '1_touchShowNode')]),
  wait(0.5),
  ...seekAll(1, 5, 9, 4),
  wait(0.8),
  seek('4_touchShowNode', [swipe('4_touchShowNode', 80, 0)]),
  seek('rocks'),
  wait(0.8),
  seek('rocks', [drag('rocks', 'flowerpot')]),
  seek('biscuits', [drag('biscuits', 'boy')]),
  wait(0.8),
  seek('biscuits', [drag('biscuits', 'captain')]),
  seek('7_touchShowNode'),
  wait(0.4),
  tap('btnClick_paperShow'),
  wait(1.2),
  seek('8_touchShowNode'),
  wait(0.4),
  tap('btnClick_dayShow'),
  wait(1.2),
  ...seekAll(10),
];

export default { win: [...luggage, ...choose('clickGirl')] } satisfies Solution;
