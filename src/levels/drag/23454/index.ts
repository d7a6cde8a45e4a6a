import { pause, show, type TokenOptions } from '../../../common/drag/index.ts';

export default { closing: [show('mum', 0.4), pause(0.6)] } satisfies TokenOptions;
