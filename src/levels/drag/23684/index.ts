import { pause, swap, type TokenOptions } from '../../../common/drag/index.ts';

export default { closing: [swap('ye', 'grad'), pause(0.6)] } satisfies TokenOptions;
