import type { Solution } from '../../../common/level/moves.ts';
import { fetchAll } from '../22841/following.ts';
import level from './index.ts';

export default { win: fetchAll(Object.values(level.groups).flat()) } satisfies Solution;
