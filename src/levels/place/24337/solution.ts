import { pull, tap, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** What does not stick to teeth is the dentist's, one thinks. */
const idea = [pull('1', 'shop2'), wait(2)];

export default { win: [...idea, ...placeSolution(level, { padding: [tap('padding')] }).win] };
