import { pull, tap, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** High heels for the pretty one, one thinks. */
const idea = [pull('7', 'role1', 'nodeList', [0, 100]), wait(2)];

export default { win: [...idea, ...placeSolution(level, { bag: [tap('touchAreaPerfume')] }).win] };
