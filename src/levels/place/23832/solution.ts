import { pull, wait } from '../../../common/level/moves.ts';
import { giving, placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

/** A bridge begins with its piers, one thinks. */
const idea = [pull('48', 'site'), wait(2)];

export default { win: [...idea, ...placeSolution(level, {}, texts).win], lose: [giving(level, 38)] };
