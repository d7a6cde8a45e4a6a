import { swipe } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeSolution(level, { 99: [swipe('cap', 0, 130)] }, texts);
