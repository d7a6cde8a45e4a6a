import { type Solution, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

export default { win: [...layPieces(28), wait(4)] } satisfies Solution;
