import { effect, hide, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [hide('giant'), show('rest', 0.3), effect('horn'), say('rest')],
  runs: { 3: [effect('splash')], 7: [effect('clock')], 9: [effect('cloth')], 13: [effect('applause')] },
} satisfies TokenOptions;
