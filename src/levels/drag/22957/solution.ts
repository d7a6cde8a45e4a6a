/*
 * Wins by laying eleven pieces, one for each cloud in scene.ts.
 */
import type { Solution } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

export default { win: layPieces(11) } satisfies Solution;
