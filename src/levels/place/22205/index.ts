import { bump, effect, hide, type PagedOptions, pause, say, show } from '../../../common/place/index.ts';

/** Whoever has everything settles down, some of them in the water. */
const settles = (page: number, sound: string) => [
  effect(sound),
  hide(`page${page}/person`),
  show(`done${page}`),
  bump(`done${page}`),
  pause(0.4),
];

/** At the well nothing goes before the deck chair. */
export default {
  needs: { 19: ['8'], 14: ['8'], 13: ['8'], 15: ['8'] },
  ends: {
    1: settles(0, 'creak'),
    2: settles(1, 'splash'),
    3: settles(2, 'yawn'),
    4: settles(3, 'splash'),
    5: settles(4, 'drip'),
  },
  closing: [effect('doorbell'), say('bite'), effect('splash'), show('sewer', 0.3), say('pull')],
} satisfies PagedOptions;
