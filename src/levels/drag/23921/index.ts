import { effect, pause, say, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [pause(0.4), say('free')],
  runs: { 5: [effect('cloth')], 11: [effect('laugh')], 12: [effect('twinkle')], 13: [effect('coin')] },
} satisfies TokenOptions;
