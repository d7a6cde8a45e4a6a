import { type FindOptions, hide, show } from '../../../common/find/index.ts';

/** The last curtain hides the reason for all of it. */
export default {
  rules: [
    {
      on: '101_touchShowNode',
      do: 'slide',
      along: 'right',
      way: 90,
      done: 'curtain',
      runs: [hide('img_close'), show('thing3')],
    },
  ],
  needs: { 3: ['curtain'] },
} satisfies FindOptions;
