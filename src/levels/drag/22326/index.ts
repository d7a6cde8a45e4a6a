import { type PileOptions, swap } from '../../../common/drag/index.ts';

/** Whoever wears a thing's colour hides there. The seeker has fallen asleep at thirty-seven. */
export default { again: true, closing: [swap('counting', 'sleeping')] } satisfies PileOptions;
