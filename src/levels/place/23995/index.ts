import { effect, type PagedOptions, say, show } from '../../../common/place/index.ts';

/** Everybody knows everybody, only themselves not at all. */
export default { closing: [show('wall', 0.3), effect('applause'), say('all')] } satisfies PagedOptions;
