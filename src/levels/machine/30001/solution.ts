import { type Solution, wait } from '../../../common/contract.ts';
import { lineSolution } from '../../../common/machine/line/lineSolution.ts';

export default { win: lineSolution(5), lose: [[wait(95)]] } satisfies Solution;
