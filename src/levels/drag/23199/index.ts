import { pause, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  opening: [pause(0.4), say('hello'), show('cash', 0.5), pause(0.6)],
  closing: [show('bread', 0.4)],
} satisfies TokenOptions;
