import { effect, type PagedOptions, say } from '../../../common/place/index.ts';

/** At the well nothing goes before the deck chair. */
export default {
  needs: { 19: ['8'], 14: ['8'], 13: ['8'], 15: ['8'] },
  closing: [effect('doorbell'), say('bite'), say('pull')],
} satisfies PagedOptions;
