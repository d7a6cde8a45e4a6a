import { effect, type PileOptions, pause, show } from '../../../common/drag/index.ts';

/** One shadow is left, and it looks like her. */
export default { closing: [pause(0.4), show('mopCat', 0.3), effect('cat')], delay: 2 } satisfies PileOptions;
