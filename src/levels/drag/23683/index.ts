import { effect, say, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [say('count')],
  runs: { 5: [effect('cat')], 6: [effect('splash')], 7: [effect('pop')], 13: [effect('horse')] },
} satisfies TokenOptions;
