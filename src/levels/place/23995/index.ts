import { effect, type PagedOptions, say } from '../../../common/place/index.ts';

/** Everybody knows everybody, only themselves not at all. */
export default { closing: [effect('applause'), say('all')] } satisfies PagedOptions;
