import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [cutTo('trumpet')],
  runs: {
    1: [effect('jasmine')],
    2: [effect('zip')],
    3: [effect('swoosh')],
    4: [effect('engine')],
    5: [effect('write')],
    6: [effect('splash')],
    7: [effect('click')],
    8: [effect('camera')],
    9: [effect('ode')],
    10: [effect('clock')],
    11: [effect('train')],
    12: [effect('jasmine')],
    13: [effect('horn')],
  },
} satisfies TokenOptions;
