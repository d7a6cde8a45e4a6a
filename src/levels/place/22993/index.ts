import { type PagedOptions, say } from '../../../common/place/index.ts';

/** Eight ghosts and what the living are really afraid of. */
export default { closing: [say('dark')] } satisfies PagedOptions;
