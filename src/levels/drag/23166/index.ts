import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  runs: { 2: [effect('wind')], 7: [effect('cloth')], 9: [effect('plane')], 11: [effect('camera')] },
  // The thirteenth slip is hers.
  closing: [cutTo('dusk')],
} satisfies TokenOptions;
