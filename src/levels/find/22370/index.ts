import { cutTo, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** A window, a bin and an umbrella: behind each of them stands a cactus that isn't hers. */
export default {
  takes: true,
  closing: [cutTo('brookside')],
  rules: [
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
