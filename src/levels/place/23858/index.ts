import { effect, type PagedOptions, say, show } from '../../../common/place/index.ts';

/** One parcel, five generations, the same excuse. */
export default { exact: true, closing: [effect('door'), show('home', 0.3), say('open')] } satisfies PagedOptions;
