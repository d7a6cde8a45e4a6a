import { effect, pause, say, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  returns: true,
  closing: [say('plan'), pause(0.2)],
  runs: { 1: [effect('tick')], 2: [effect('coin')], 7: [effect('eat')] },
} satisfies TokenOptions;
