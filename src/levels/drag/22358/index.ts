import { type BasketOptions, effect } from '../../../common/drag/index.ts';

/** He has known all of them for sixty years, and none by its name. The last thing is not for the pipe. */
export default {
  asks: [10, 11, 12, 13, 14, 15, 16, 17, 18, 19],
  AllTime: 150,
  closing: [effect('splash')],
} satisfies BasketOptions;
