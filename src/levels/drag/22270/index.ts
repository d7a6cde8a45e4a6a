import { effect, type PileOptions, pause } from '../../../common/drag/index.ts';

/** Everybody's pyjamas match a pillow. The host has been looking for them all evening. */
export default { again: true, closing: [pause(0.3), effect('knock')] } satisfies PileOptions;
