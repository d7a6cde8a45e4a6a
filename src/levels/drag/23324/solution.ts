import type { Solution } from '../../../common/contract.ts';
import { layPieces } from '../../../common/level/moves.ts';

export default { win: layPieces(24) } satisfies Solution;
