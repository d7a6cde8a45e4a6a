/*
 * Lists the level at place 3670 and has its shape checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3670, newtips: true } satisfies LevelRow;
