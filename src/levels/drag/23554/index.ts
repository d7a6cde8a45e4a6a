import { say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default { closing: [show('girl', 0.4), say('girl')] } satisfies TokenOptions;
