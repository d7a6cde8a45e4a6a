/*
 * Data only: a misspelt or missing field fails type checking.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4180, newtips: true } satisfies LevelRow;
