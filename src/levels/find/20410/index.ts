import {
  bump,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  moveBy,
  pause,
  remark,
  show,
  swap,
  wear,
} from '../../../common/find/index.ts';

/** What smells, freezes or presses has to come to her; a noise carries, once whoever makes it has a reason. */
const brought = (thing: string, find: string): FindRule[] => [
  { on: thing, do: 'drop', onto: 'beauty', uses: true, find, runs: [hide(thing), bump('beauty')] },
  { on: thing, again: true, runs: [remark(thing)] },
];

/** One side alone is not enough. */
const ringing = (on: string, side: string, other: string): FindRule[] => [
  { on, done: side, needs: ['hush'], unless: [side, other], runs: [effect('alarm'), remark('ear')] },
  { on, done: side, needs: ['hush'], unless: [side], runs: [effect('alarm')] },
];

/**
 * A hundred years are paid off in noises; the last of them is on television. As long as the musical box plays its
 * lullaby no noise gets through, and the cat only treads for milk.
 */
export default {
  critic: 'witch',
  price: {
    caption: '还要睡 ',
    unit: '年',
    from: 100,
    prices: { 1: 8, 2: 10, 3: 6, 4: 8, 5: 6, 6: 8, 7: 12, 8: 6, 9: 10, 10: 8, 11: 8, 12: 10, 13: 1 },
  },
  takes: [2, 3, 6, 13],
  // She sleeps on two ears.
  parts: { 11: ['left', 'right'] },
  // Each noise leaves something in her face.
  does: {
    2: [wear('beauty', 'head', 1)],
    3: [wear('beauty', 'head', 2)],
    7: [wear('beauty', 'head', 3)],
    12: [wear('beauty', 'head', 1)],
    4: [pause(0.4), swap('roosterAsleep', 'thing1'), effect('chicken'), bump('thing1')],
    9: [pause(0.4), swap('mother', 'thing12'), bump('thing12')],
  },
  needs: { 1: ['hush'], 2: ['hush'], 12: ['hush'] },
  rules: [
    {
      on: 'musicBox',
      uses: true,
      done: 'hush',
      runs: [effect('click'), swap('musicBox', 'musicOff'), remark('hush')],
    },
    // Pulled to her or tapped, it is the same homework.
    ...(['tap', 'pull'] as const).map(
      (how): FindRule => ({ on: '9_touchShowNode', do: how, unless: ['9'], find: '9' }),
    ),
    { on: 'beauty', again: true, runs: [remark('beauty')] },
    { on: 'milk', again: true, runs: [bump('milk'), remark('milk')] },
    { on: 'milk', do: 'drop', onto: '8_touchShowNode', uses: true, find: '8', runs: [hide('milk'), effect('cat')] },
    { on: '8_touchShowNode', again: true, unless: ['8'], runs: [bump('thing8'), remark('lazy')] },
    ...ringing('11_touchShowNode', 'left', 'right'),
    ...ringing('clocks', 'right', 'left'),
    ...brought('egg', '3'),
    ...brought('towel', '6'),
    ...brought('pea', '5'),
    {
      on: 'tv',
      again: true,
      runs: [effect('click'), show(['tvNode', 'tvOn'])],
    },
    { on: 'btnClick_tvShow', find: '7', runs: [pause(0.7), hide('tvNode')] },
    { on: 'tvNode', again: true, runs: [hide('tvNode')] },
    {
      on: 'lianzi',
      do: 'right',
      way: 60,
      uses: true,
      bares: 4,
      runs: [effect('cloth'), hide('lianzi')],
    },
  ],
  // Whoever wanted to wake her lies beside her.
  closing: [
    hide([
      'prince',
      'witch',
      'thing1',
      'tv',
      'tvOn',
      'tray',
      'milk',
      'musicOff',
      'thing7',
      'thing8',
      'thing12',
      'thing13',
    ]),
    show(['princeAsleep', 'witchAsleep', 'roosterAsleep', 'catAsleep', 'motherAsleep']),
    wear('beauty', 'head', 4),
    moveBy('beauty', { y: 40 }, 0),
    effect('yawn'),
    wear('beauty', 'rightArm'),
  ],
} satisfies FindOptions;
