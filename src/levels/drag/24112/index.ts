import { effect, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [say('back'), show('feet', 0.3), effect('splash')],
  runs: { 3: [effect('dog')], 6: [effect('duck')], 10: [effect('train')] },
} satisfies TokenOptions;
