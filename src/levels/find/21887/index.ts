import { type FindOptions, hide } from '../../../common/find/index.ts';

/** The last curtain hides the reason for all of it. */
export default {
  rules: [
    {
      on: '101_touchShowNode',
      do: 'slide',
      along: 'right',
      way: 90,
      bares: 3,
      runs: [hide('img_close')],
    },
  ],
} satisfies FindOptions;
