import { bump, cutTo, effect, type FindOptions, hide, moveTo, remark, show } from '../../../common/find/index.ts';

/** What is put away bares what stood behind it. What cannot be put away is eaten, becomes something else, or loses a word; a window, a bin and an umbrella hide three more cacti that aren't hers. */
export default {
  takes: [1, 2, 4, 5, 6, 7, 8, 9, 11],
  needs: { 1: ['6'], 5: ['1'], 9: ['potted'] },
  closing: [cutTo('brookside')],
  rules: [
    { on: 'cucumber', again: true, runs: [bump('cucumber'), remark('crisp')] },
    {
      on: 'cucumber',
      do: 'drop',
      onto: 'neighbour',
      find: '3',
      uses: true,
      runs: [hide('cucumber'), effect('eat'), bump('neighbour')],
    },
    { on: 'spare', again: true, runs: [bump('spare'), remark('spare')] },
    { on: '21_touchShowNode', unless: ['potted'], again: true, runs: [remark('noPlace')] },
    {
      on: 'spare',
      do: 'drop',
      onto: 'thing21',
      find: '21',
      done: 'potted',
      uses: true,
      runs: [hide('spare'), show('worn', 0.2)],
    },
    { on: '10_touchShowNode', unless: ['shaded'], again: true, runs: [remark('tooBig')] },
    { on: 'cloud', again: true, runs: [bump('cloud'), remark('cloud')] },
    {
      on: 'cloud',
      do: 'drop',
      onto: 'thing10',
      find: '10',
      done: 'shaded',
      rests: true,
      uses: true,
      runs: [moveTo('cloud', { x: 84, y: 154 }, 0.3)],
    },
    {
      on: '102_touchShowNode',
      do: 'slide',
      along: 'right',
      way: 50,
      bares: 2,
      runs: [hide('node_window_close'), show('node_window_open')],
    },
    {
      on: '101_touchShowNode',
      do: 'slide',
      along: 'up',
      way: 50,
      bares: 4,
      runs: [hide('node_laji_close'), show('node_laji_open')],
    },
    { on: '103_touchShowNode', do: 'slide', along: 'up', way: 50, bares: 11 },
  ],
} satisfies FindOptions;
