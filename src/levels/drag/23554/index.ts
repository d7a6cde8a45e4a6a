import { effect, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [show(['girl', 'half'], 0.4), say('girl')],
  runs: { 6: [effect('horn')], 7: [effect('crack')], 8: [effect('eat')], 11: [effect('rip')] },
} satisfies TokenOptions;
