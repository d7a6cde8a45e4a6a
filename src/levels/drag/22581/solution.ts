import { type Solution, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';
import { OUTFITS } from './index.ts';

/** Each outfit needs a moment to hang itself up. */
export default { win: [...OUTFITS.flatMap(() => [...layPieces(1), wait(3)]), wait(4)] } satisfies Solution;
