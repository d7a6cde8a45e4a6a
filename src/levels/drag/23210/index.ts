import { tokenSwap } from '../../../common/drag/TokenSwapLevel.ts';

/** The wedding photo is not for sale. */
export default tokenSwap({ traps: [11] });
