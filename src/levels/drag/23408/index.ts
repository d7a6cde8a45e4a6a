import { show, type TokenOptions } from '../../../common/drag/index.ts';

export default { closing: [show('pass', 0.3)] } satisfies TokenOptions;
