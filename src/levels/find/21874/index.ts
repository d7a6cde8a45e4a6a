import {
  effect,
  type FindOptions,
  hide,
  looksInto,
  moveBy,
  moveTo,
  pause,
  remark,
  show,
  swap,
  wear,
} from '../../../common/find/index.ts';

/** He lives in sums that nobody ever ends: whoever does what the question forgets to mention is through with them. */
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
    { on: '5_touchShowNode', again: true, unless: ['5'], runs: [show(['node_show', 'img_tv'])] },
    { on: 'train', again: true, runs: [remark('trains')] },
    {
      on: 'train',
      do: 'drop',
      onto: 'other',
      find: '5',
      uses: true,
      runs: [effect('boing'), pause(0.8), hide(['node_show', 'img_tv'])],
    },
    { on: 'node_show', seen: ['img_tv'], again: true, runs: [hide(['node_show', 'img_tv'])] },
    // Nobody has to sit and calculate: the plug fits, the two can meet, and a rabbit comes for an apple.
    { on: '9_touchShowNode', again: true, unless: ['9'], runs: [remark('pool')] },
    { on: 'chain', again: true, runs: [remark('chain')] },
    {
      on: 'chain',
      do: 'drop',
      onto: 'drain',
      find: '9',
      uses: true,
      runs: [effect('pop'), hide('chain'), show('stopper'), swap('outflow', 'dryHose'), moveBy('pool', { y: 56 }, 0.6)],
    },
    { on: 'jia', again: true, runs: [remark('jia')] },
    {
      on: 'jia',
      do: 'drop',
      onto: 'yi',
      done: 'met',
      uses: true,
      runs: [moveTo('jia', { x: 184, y: -294 }, 0.2), effect('doorbell'), hide('paws')],
    },
    { on: 'apples', again: true, runs: [remark('apples')] },
    {
      on: 'apples',
      do: 'drop',
      onto: '4_touchShowNode',
      find: '4',
      uses: true,
      runs: [hide('apples'), show('out', 0.2)],
    },
    { on: '4_touchShowNode', again: true, unless: ['4'], runs: [remark('4?')] },
    ...looksInto(7, 'node_show', 'img_phone'),
    ...looksInto(8, 'node_show', 'img_save'),
  ],
  needs: { 10: ['met'] },
  // She stands in the pool with a foot on the plug, and the sum has no question any more.
  closing: [
    hide(['anjing', 'inflow', 'chinese']),
    show(['answer', 'floating', 'standing']),
    wear('dad', 'whole', 1),
    moveBy('pool', { y: 14 }, 0.3),
  ],
} satisfies FindOptions;
