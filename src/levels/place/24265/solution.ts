import { swipe } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

export default placeSolution(level, { change: [swipe('sb', 120, 0)] });
