import { say, type TokenOptions } from '../../../common/drag/index.ts';

export default { closing: [say('count')] } satisfies TokenOptions;
