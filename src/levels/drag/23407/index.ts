import { effect, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [show('last', 0.4), say('end')],
  runs: { 4: [effect('cat')], 6: [effect('splash')], 8: [effect('chicken')], 11: [effect('fire')] },
} satisfies TokenOptions;
