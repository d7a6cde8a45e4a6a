import { cutTo, effect, type PagedOptions } from '../../../common/place/index.ts';

/** Eight immortals want to cross the sea like everybody else, and miss the plane. */
export default { closing: [effect('plane'), cutTo('sea'), effect('waves')] } satisfies PagedOptions;
