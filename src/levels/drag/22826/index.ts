import { cutTo, effect, type PileOptions } from '../../../common/drag/index.ts';

/** The coach comes to close the place, because nobody trains. In the end he kneads. */
export default {
  deals: 'open',
  dis: 74,
  closing: [effect('sneak'), cutTo('open')],
} satisfies PileOptions;
