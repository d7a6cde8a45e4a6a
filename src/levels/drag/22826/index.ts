import type { PileOptions } from '../../../common/drag/index.ts';

/** The machines are in use from morning to night, though nobody does sport. */
export default { deals: 'open', patient: true, before: 3.5 } satisfies PileOptions;
