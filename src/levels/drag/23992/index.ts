import { effect, say, type TokenOptions } from '../../../common/drag/index.ts';

export default { closing: [say('end')], runs: { 1: [effect('applause')], 8: [effect('bee')] } } satisfies TokenOptions;
