import { cutTo, effect, finishes, type PagedOptions, pause, show } from '../../../common/place/index.ts';

/** One man, six trades, one minute. */
export default {
  ends: {
    ...finishes(['sting', 'bustle', 'creak', 'eat', 'tada', 'cry']),
    '1-1': [effect('steps'), show('counted', 0.2), pause(0.3)],
  },
  closing: [effect('train'), cutTo('meet')],
} satisfies PagedOptions;
