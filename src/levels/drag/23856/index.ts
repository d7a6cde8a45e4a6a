import { effect, pause, say, show, swap, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  opening: [pause(0.6), say('hello'), pause(0.4)],
  closing: [swap('girl', 'glad')],
  runs: {
    3: [effect('twinkle')],
    4: [effect('train')],
    6: [effect('doorbell')],
    8: [effect('hammer')],
    11: [effect('boom'), show('sky', 0.4)],
  },
} satisfies TokenOptions;
