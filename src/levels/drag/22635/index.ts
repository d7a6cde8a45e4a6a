import { cutTo, effect, type PileOptions } from '../../../common/drag/index.ts';

/** Five shadows are two things on top of each other. One shadow is left, and she is proud that she knows it. */
export default { dis: 76, closing: [effect('cat'), cutTo('self')] } satisfies PileOptions;
