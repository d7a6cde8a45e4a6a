import { type FindOptions, hide } from '../../../common/find/index.ts';

export default { closing: [hide('living')] } satisfies FindOptions;
