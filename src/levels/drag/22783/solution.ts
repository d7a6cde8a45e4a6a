/*
 * Flattens ORDER into one fetch list, each team's firstOf entry ahead of its members; missing ones
 * leave no gap.
 */
import { fetchAll } from '../../../common/drag/followSolution.ts';
import type { Solution } from '../../../common/level/moves.ts';
import level, { firstOf } from './index.ts';
import { ORDER } from './texts.ts';

export default {
  win: fetchAll(ORDER.flatMap((team) => [firstOf(team) ?? [], level.groups[team] ?? []].flat())),
} satisfies Solution;
