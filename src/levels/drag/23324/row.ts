/*
 * Exports one level's row as plain data whose shape `LevelRow` checks.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2830, tag: 'hot', newtips: true } satisfies LevelRow;
