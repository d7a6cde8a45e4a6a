import type { FindOptions } from '../../../common/find/index.ts';

/** The curtain hides the cactus until it is drawn to the side. */
export default {
  rules: [{ on: '101_touchShowNode', do: 'slide', along: 'right', way: 100, done: 'curtain' }],
  needs: { 8: ['curtain'] },
} satisfies FindOptions;
