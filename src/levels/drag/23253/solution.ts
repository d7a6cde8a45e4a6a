import { type Solution, wait } from '../../../common/contract.ts';
import { stripSolution } from '../../../common/drag/stripSolution.ts';
import texts from './texts.ts';

/** The lawn moves on with the bouquet. */
export default { win: stripSolution(texts).win.flatMap((move) => [move, wait(0.7)]) } satisfies Solution;
