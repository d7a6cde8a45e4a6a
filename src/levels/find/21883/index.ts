import { type FindOptions, hide, show } from '../../../common/find/index.ts';

/** The window slides to the right, the lid of the bin lifts: behind both of them the street goes on playing. */
export default {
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
  ],
} satisfies FindOptions;
