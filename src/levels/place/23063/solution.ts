import { pull, swipe, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

/** A rolling pin against the folds, one thinks. */
const idea = [pull('11', 'face'), wait(2)];

export default { win: [...idea, ...placeSolution(level, { 99: [swipe('cap', 0, 130)] }, texts).win] };
