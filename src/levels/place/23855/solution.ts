import { tap, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeSolution(level, { bag: [tap('btn')], phone: [wait(1), tap('btn5'), wait(2)] }, texts);
