import { effect, type PagedOptions, say } from '../../../common/place/index.ts';

/** A pot and a cabbage make one round belly. */
export default { closing: [effect('drink'), say('sticks')] } satisfies PagedOptions;
