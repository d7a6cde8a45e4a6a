import { drag, type Solution, wait } from '../../../common/contract.ts';
import { stripSolution } from '../../../common/drag/stripSolution.ts';
import texts from './texts.ts';

const { win } = stripSolution({ ...texts, tips: texts.tips.filter(({ id }) => id !== 'middle') });

/** Nobody at the table is the right one. */
export default {
  win: [...win, wait(4), drag('bill', 'grandma'), wait(1), drag('bill', 'bg/51')],
} satisfies Solution;
