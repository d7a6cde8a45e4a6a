import { effect, type FindOptions, hide, looksInto, moveBy, show, swap, wear } from '../../../common/find/index.ts';

/** The bag is pulled open upwards; phone, television and safe show what they know only when looked at closely. */
export default {
  rules: [
    { on: 'node_wall', uses: true, bares: 3, runs: [effect('page'), hide('node_wall')] },
    // The tie comes along with the finger, and jumps back.
    { on: 'img_lingdai', find: '1' },
    { on: 'img_lingdai', do: 'drop', again: true },
    {
      on: '101_touchShowNode',
      do: 'slide',
      along: 'up',
      way: 50,
      bares: 6,
      runs: [swap('img_close', 'img_open')],
    },
    ...looksInto(5, 'node_show', 'img_tv'),
    ...looksInto(7, 'node_show', 'img_phone'),
    ...looksInto(8, 'node_show', 'img_save'),
  ],
  // She stands in the pool with a foot on the plug, and the sum has no question any more.
  closing: [
    hide(['anjing', 'chain', 'inflow', 'outflow', 'apples', 'chinese']),
    show(['stopper', 'dryHose', 'answer', 'floating', 'standing']),
    wear('dad', 'whole', 1),
    moveBy('pool', { y: 70 }, 0.6),
  ],
} satisfies FindOptions;
