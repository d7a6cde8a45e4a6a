import { effect, say, show, type TokenOptions, wear } from '../../../common/drag/index.ts';

export default {
  closing: [wear('ye', 'whole'), say('spring'), show('rent', 0.4)],
  runs: { 3: [effect('chicken')], 4: [effect('bird')], 6: [effect('sheep')], 8: [effect('cow')], 10: [effect('dog')] },
} satisfies TokenOptions;
