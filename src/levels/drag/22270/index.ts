import { effect, type PileOptions } from '../../../common/drag/index.ts';

/** Everybody's pyjamas match a pillow. The host has been looking for them all evening. */
export default { again: true, closing: [effect('knock')] } satisfies PileOptions;
