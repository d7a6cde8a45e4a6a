/*
 * Holds the level's row data; `satisfies` checks it against `LevelRow`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1040, type: [4], tag: 'hot', newtips: true } satisfies LevelRow;
