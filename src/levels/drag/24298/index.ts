import { effect, hide, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [effect('bustle'), hide('next', 0.4), show('queue', 0.5), say('queue')],
  runs: { 3: [effect('cloth')], 5: [effect('boom')], 9: [effect('twinkle')] },
} satisfies TokenOptions;
