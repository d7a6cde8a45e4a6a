import { cutTo, effect, type PagedOptions } from '../../../common/place/index.ts';

/** One lost-property box, seven people who are half awake. */
export default { exact: true, closing: [effect('brake'), cutTo('ending')] } satisfies PagedOptions;
