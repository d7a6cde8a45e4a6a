import { type Solution, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

/** Eight parties, and time for each to sit down. */
export default { win: Array.from({ length: 8 }, () => [...layPieces(1), wait(1.2)]).flat() } satisfies Solution;
