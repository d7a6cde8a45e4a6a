import { effect, type PileOptions, show } from '../../../common/drag/index.ts';

/** Everybody lies in somebody else's bed; three penguins do not mind whose. */
export default {
  deals: 'open',
  outside: -250,
  dis: 66,
  closing: [effect('sneak'), show('neck', 0.3)],
} satisfies PileOptions;
