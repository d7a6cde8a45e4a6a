import { bump, cutTo, effect, type PileOptions } from '../../../common/drag/index.ts';

/** What is missing in a window hangs above its roof. One of them finds it only when it shines in the right place. */
export default {
  deals: 'open',
  heap: 0.64,
  dis: 80,
  closing: [effect('twinkle'), cutTo('found'), bump('glasses')],
} satisfies PileOptions;
