import type { FindOptions } from '../../../common/find/index.ts';

/** What the cat has hidden best lies on the wardrobe's side of the sofa: it has to be pushed away. */
export default {
  rules: [{ on: '101_touchShowNode', do: 'slide', along: 'left', way: 90, bares: 11 }],
} satisfies FindOptions;
