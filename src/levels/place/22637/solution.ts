import { tap } from '../../../common/level/moves.ts';
import { giving, placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

export default { ...placeSolution(level, { door: [tap('doorNode')] }, texts), lose: [giving(level, 50)] };
