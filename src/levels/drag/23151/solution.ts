import type { Solution } from '../../../common/contract.ts';
import { pullPiece, rankSolution } from '../../../common/drag/stripSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

const { win } = rankSolution(texts, level.places);

/** What he has beaten stands over there, but that is where those sit who still run from it. */
export default { win: [...win.slice(0, 1), pullPiece('3', 'areaLayer', '5'), ...win.slice(1)] } satisfies Solution;
