import { say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default { closing: [show('fang', 0.4), say('fang')] } satisfies TokenOptions;
