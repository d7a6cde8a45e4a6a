import type { Solution } from '../../../common/contract.ts';
import { inTheCorner, lineSolution } from '../../../common/machine/line/lineSolution.ts';

export default { win: lineSolution(3, 6), lose: [inTheCorner()] } satisfies Solution;
