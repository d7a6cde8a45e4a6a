import { effect, type PileOptions, show } from '../../../common/drag/index.ts';

/** One shadow is left, and it looks like her. */
export default { closing: [show('mopCat', 0.3), effect('cat')] } satisfies PileOptions;
