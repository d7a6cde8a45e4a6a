import { tap } from '../../../common/level/moves.ts';
import { giving, placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

export default {
  ...placeSolution(level, { 99: [tap('phoneNode')] }, texts),
  lose: [giving(level, 48, 38), giving(level, 48, 44, 45, 37, 46, 43, 38)],
};
