import { effect, type PagedOptions, say } from '../../../common/place/index.ts';

/** One lost-property box, seven people who are half awake. */
export default { closing: [effect('brake'), say('end')] } satisfies PagedOptions;
