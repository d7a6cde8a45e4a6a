/*
 * Exports this level's row of settings, checked against LevelRow by satisfies.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1030, type: [3], newtips: true } satisfies LevelRow;
