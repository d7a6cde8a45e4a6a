import { effect, pause, say, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  opening: [pause(0.5), say('a'), say('b'), say('c')],
  runs: { 1: [effect('splash')], 3: [effect('cloth')] },
} satisfies TokenOptions;
