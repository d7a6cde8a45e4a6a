import { giving, placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

export default {
  ...placeSolution(level, {}, texts),
  lose: [giving(level, 1, 21, 22, 23, 38), giving(level, 1, 21, 22, 23, 24, 25, 26, 28, 32, 33, 34, 36, 38)],
};
