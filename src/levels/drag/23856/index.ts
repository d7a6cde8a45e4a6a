import { cutTo, effect, hide, pause, say, show, type TokenOptions } from '../../../common/drag/index.ts';

/**
 * Some wait for others: wheels for a hammer, a balloon for bellows, a tower for whoever rises as high, fireworks for the hour,
 * horses for drums. And the box holds one match too few; the last one has been burning in her hand all the time.
 */
export default {
  needs: { 3: [10], 4: [8], 6: [7], 7: [8], 11: [6], 12: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] },
  opening: [pause(0.6), say('hello'), pause(0.4), hide(Array.from({ length: 12 }, (_, i) => `held${i}`))],
  closing: [cutTo('end')],
  runs: {
    1: [effect('fire')],
    2: [effect('toggle')],
    3: [effect('twinkle')],
    4: [effect('train')],
    5: [effect('fire')],
    6: [effect('doorbell')],
    7: [effect('wind')],
    8: [effect('hammer')],
    9: [effect('laugh')],
    10: [effect('drumroll')],
    11: [effect('boom'), show('sky', 0.4)],
    12: [effect('fire')],
  },
} satisfies TokenOptions;
