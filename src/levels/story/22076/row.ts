/*
 * Exports the level's settings, which `satisfies` checks against LevelRow without widening them.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4220, type: [2], tag: 'horror', newtips: true } satisfies LevelRow;
