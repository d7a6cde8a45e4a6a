import { fetchAll } from '../../../common/drag/followSolution.ts';
import type { Solution } from '../../../common/level/moves.ts';
import texts from './texts.ts';

export default { win: fetchAll(texts.tips.map(({ id }) => id)) } satisfies Solution;
