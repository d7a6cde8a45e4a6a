import { effect, say, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [say('end')],
  runs: { 1: [effect('cow')], 5: [effect('fire')], 6: [effect('cat')], 7: [effect('bubbles')], 8: [effect('squeal')] },
} satisfies TokenOptions;
