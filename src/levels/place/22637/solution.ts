import { tap, wait } from '../../../common/level/moves.ts';
import { giving, placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

const indoors = [...giving(level, 54, 39, 41, 38, 40, 31, 48, 42, 49, 44, 50), wait(2), tap('doorNode'), wait(2)];

/** The walls fall, the house falls silent or during the party, or it stands and is empty. */
export default {
  ...placeSolution(level, { door: [tap('doorNode')] }, texts),
  lose: [
    giving(level, 50),
    [...indoors, ...giving(level, 32)],
    [...indoors, ...giving(level, 47, 56, 36, 34, 33, 46, 35, 32)],
    [...indoors, ...giving(level, 37, 43, 45, 32)],
  ],
};
