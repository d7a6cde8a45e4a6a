import { swipe, wait } from '../../../common/contract.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

export default placeSolution(level, { home: [wait(1), swipe('xia', 130, 0)] });
