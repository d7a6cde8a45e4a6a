import { effect, hide, show, type TokenOptions } from '../../../common/drag/index.ts';

/** Where he has hidden it all, he cannot say himself. */
export default {
  runs: { 4: [effect('eat')], 5: [effect('bubbles')], 10: [effect('pop')], 14: [effect('cat')] },
  closing: [hide('guo', 0.2), effect('cloth'), show(['searched', 'book'])],
} satisfies TokenOptions;
