import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

/** A third landlord, who does not know it yet; and soup before there is a bed. */
const ideas = [pull('34', 'helmet'), wait(2), pull('31', 'left'), wait(2)];

export default { win: [...ideas, ...placeSolution(level, {}, texts).win, wait(2)] };
