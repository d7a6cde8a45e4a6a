import { type Solution, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/level/moves.ts';

export default { win: [...layPieces(15), wait(3)] } satisfies Solution;
