import { effect, hide, type PileOptions, show } from '../../../common/drag/index.ts';

/** Everybody lies in somebody else's bed; three penguins do not mind whose. */
export default {
  deals: 'open',
  outside: -404,
  dis: 72,
  closing: [effect('sneak'), hide(['root0/1/picture', 'root0/2/picture']), show('neck', 0.2)],
} satisfies PileOptions;
