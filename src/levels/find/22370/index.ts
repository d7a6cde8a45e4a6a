import { type FindOptions, hide, show } from '../../../common/find/index.ts';

/** A window, a bin and an umbrella: behind each of them stands another cactus that isn't hers. */
export default {
  rules: [
    {
      on: '102_touchShowNode',
      do: 'slide',
      along: 'right',
      way: 50,
      done: 'window',
      runs: [hide('node_window_close'), show('node_window_open'), show('thing2')],
    },
    {
      on: '101_touchShowNode',
      do: 'slide',
      along: 'up',
      way: 50,
      done: 'bin',
      runs: [hide('node_laji_close'), show('node_laji_open'), show('thing4')],
    },
    { on: '103_touchShowNode', do: 'slide', along: 'up', way: 50, done: 'umbrella', runs: [show('thing11')] },
  ],
  needs: { 2: ['window'], 4: ['bin'], 11: ['umbrella'] },
} satisfies FindOptions;
