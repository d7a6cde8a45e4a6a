import { effect, type PagedOptions, pause, say, show } from '../../../common/place/index.ts';

/** At the well nothing goes before the deck chair. */
export default {
  needs: { 19: ['8'], 14: ['8'], 13: ['8'], 15: ['8'] },
  closing: [effect('doorbell'), say('bite'), effect('splash'), show('sewer', 0.3), say('pull'), pause(0.4)],
} satisfies PagedOptions;
