import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import { options } from './options.ts';

/** What flies? The duck thinks so, too. */
export default { win: [pull('38', '32'), wait(2), ...placeSolution(options).win] };
