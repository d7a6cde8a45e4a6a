import { effect, say, show, swap, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [show(['girl', 'half'], 0.4), say('girl'), swap('boy', 'calm')],
  runs: { 6: [effect('horn')], 7: [effect('crack')], 8: [effect('eat')], 11: [effect('rip')] },
} satisfies TokenOptions;
