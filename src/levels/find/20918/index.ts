import { cutTo, type FindOptions, moveBy } from '../../../common/find/index.ts';

/** Behind the sofa stands somebody who did not want to interrupt. */
export default {
  rules: [
    {
      on: '101_touchShowNode',
      do: 'slide',
      along: 'left',
      way: 90,
      bares: 12,
      runs: [moveBy('101_touchShowNode', { x: -110 }, 0.3)],
    },
  ],
  closing: [cutTo('shot')],
} satisfies FindOptions;
