import { bump, cutTo, effect, pause, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  opening: [pause(0.6), say('hello'), pause(0.4)],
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
    12: [effect('fire'), bump('new_12')],
  },
} satisfies TokenOptions;
