import type { FindOptions } from '../../../common/find/index.ts';

/** Behind the sofa stands somebody who did not want to interrupt. */
export default {
  rules: [{ on: '101_touchShowNode', do: 'slide', along: 'left', way: 90, bares: 12 }],
} satisfies FindOptions;
