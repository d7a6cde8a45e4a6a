import { type FindOptions, show } from '../../../common/find/index.ts';

/** Behind the sofa stands somebody who did not want to interrupt. */
export default {
  rules: [{ on: '101_touchShowNode', do: 'slide', along: 'left', way: 90, done: 'sofa', runs: [show('thing12')] }],
  needs: { 12: ['sofa'] },
} satisfies FindOptions;
