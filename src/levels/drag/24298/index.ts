import { effect, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [effect('bustle'), show('queue', 0.5), say('queue')],
  runs: { 3: [effect('cloth')], 5: [effect('boom')], 9: [effect('twinkle')] },
} satisfies TokenOptions;
