import { effect, pause, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  opening: [pause(0.4), say('hello'), show('cash', 0.5), pause(0.6)],
  closing: [show('bread', 0.4)],
  runs: { 1: [effect('write')], 6: [effect('brake')], 9: [effect('waves')] },
} satisfies TokenOptions;
