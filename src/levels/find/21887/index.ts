import { type FindOptions, hide, moveBy } from '../../../common/find/index.ts';

/** The last curtain hides the reason for all of it. */
export default {
  rules: [
    {
      on: '101_touchShowNode',
      do: 'slide',
      along: 'right',
      way: 50,
      bares: 3,
      runs: [hide('img_close'), moveBy('101_touchShowNode', { x: 130 }, 0.3)],
    },
  ],
  closing: [hide(['vampire', 'thing3', '101_touchShowNode'])],
} satisfies FindOptions;
