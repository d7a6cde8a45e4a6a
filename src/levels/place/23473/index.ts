import { effect, type PagedOptions, say, show } from '../../../common/place/index.ts';

/** A pot and a cabbage make one round belly. */
export default { closing: [effect('drink'), say('sticks'), show('back', 0.2)] } satisfies PagedOptions;
