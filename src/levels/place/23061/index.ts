import { effect, type PagedOptions, show } from '../../../common/place/index.ts';

/** Eight immortals want to cross the sea like everybody else, and miss the plane. */
export default { closing: [effect('plane'), show('sea', 0.3), effect('waves')] } satisfies PagedOptions;
