import { effect, type PagedOptions, say } from '../../../common/place/index.ts';

/** One parcel, five generations, the same excuse. */
export default { closing: [effect('door'), say('open')] } satisfies PagedOptions;
