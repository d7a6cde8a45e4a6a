import { cutTo, effect, hide, type StripOptions } from '../../../common/drag/index.ts';

/** The boss is at his post; for him nobody has to make room. */
export default {
  initShowNodeList: ['16'],
  // Whoever was early has taken the nearest post.
  sits: { 9: [5], 2: [8], 1: [7], 3: [6], 4: [11] },
  waits: true,
  // On the tap is as good as before it.
  near: 115,
  // The oldest trainee in the trade, below the picture that hung with its face to the wall.
  closing: [cutTo('family'), effect('applause')],
  // Where the right one works, there is light.
  runs: Object.fromEntries([2, 3, 4, 5, 8, 9, 10].map((id) => [id, [effect('toggle'), hide(`dark${id}`, 0.3)]])),
  touchMoveOffset: 0,
} satisfies StripOptions;
