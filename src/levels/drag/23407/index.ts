import { say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default { closing: [show('last', 0.4), say('end')] } satisfies TokenOptions;
