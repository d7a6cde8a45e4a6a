import { effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  runs: { 4: [effect('eat')], 5: [effect('bubbles')], 10: [effect('pop')], 14: [effect('cat')] },
} satisfies TokenOptions;
