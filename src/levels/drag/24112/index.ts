import { effect, say, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [say('back')],
  runs: { 3: [effect('dog')], 6: [effect('duck')], 10: [effect('train')] },
} satisfies TokenOptions;
