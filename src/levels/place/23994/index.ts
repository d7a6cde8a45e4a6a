import { drive, effect, type PagedOptions, say } from '../../../common/place/index.ts';

/** One lost-property box, seven people who are half awake. */
export default { exact: true, closing: [effect('brake'), drive(0, 'bg6'), say('end')] } satisfies PagedOptions;
