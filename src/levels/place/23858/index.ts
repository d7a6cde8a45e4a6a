import { effect, type PagedOptions, pause, say, show } from '../../../common/place/index.ts';

/** One parcel, five generations, the same excuse. */
export default { closing: [effect('door'), show('home', 0.3), say('open'), pause(0.3)] } satisfies PagedOptions;
