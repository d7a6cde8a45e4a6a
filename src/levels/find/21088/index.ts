import { type FindOptions, hide } from '../../../common/find/index.ts';

/** It is six: the people are still busy, their shadows have left. */
export default { closing: [hide('thing12')] } satisfies FindOptions;
