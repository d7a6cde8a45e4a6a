import {
  effect,
  type FindOptions,
  hide,
  moveBy,
  pause,
  type Rule,
  show,
  swap,
  wear,
} from '../../../common/find/index.ts';

/** The bag is pulled open upwards; phone, television and safe show what they know only when looked at closely. */
const opens = (area: string, picture: string): Rule => ({
  on: area,
  again: true,
  unless: [area.split('_')[0] ?? ''],
  runs: [show(['node_show', picture])],
});
const seen = (picture: string, id: string): Rule => ({
  on: picture,
  find: id,
  runs: [pause(0.8), hide(['node_show', picture])],
});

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
    opens('5_touchShowNode', 'img_tv'),
    seen('img_tv', '5'),
    opens('7_touchShowNode', 'img_phone'),
    seen('img_phone', '7'),
    opens('8_touchShowNode', 'img_save'),
    seen('img_save', '8'),
    { on: 'node_show', again: true, runs: [hide(['node_show', 'img_tv', 'img_phone', 'img_save'])] },
  ],
  // She stands in the pool with a foot on the plug, and the sum has no question any more.
  closing: [
    hide(['anjing', 'chain', 'inflow', 'outflow', 'apples', 'chinese']),
    show(['stopper', 'dryHose', 'answer', 'floating', 'standing']),
    wear('dad', 'whole', 1),
    moveBy('pool', { y: 70 }, 0.6),
  ],
} satisfies FindOptions;
