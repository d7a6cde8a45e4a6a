/*
 * Supplies this level's row, checked against LevelRow by satisfies.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1940, newtips: true } satisfies LevelRow;
