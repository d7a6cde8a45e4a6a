/*
 * Holds the level's row as plain data, which `satisfies` checks against LevelRow at compile time.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1820, newtips: true } satisfies LevelRow;
