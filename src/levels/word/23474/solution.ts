import { join, type Solution } from '../../../common/level/moves.ts';
import { KEYS } from './texts.ts';

export default { win: KEYS.map((key) => join(key)) } satisfies Solution;
