import { tap } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

export default placeSolution(level, { bag: [tap('touchAreaPerfume')] });
