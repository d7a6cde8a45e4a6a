/*
 * Wins by fetching all ids in the level's groups, flattened into one list.
 */
import { fetchAll } from '../../../common/drag/followSolution.ts';
import type { Solution } from '../../../common/level/moves.ts';
import level from './index.ts';

export default { win: fetchAll(Object.values(level.groups).flat()) } satisfies Solution;
