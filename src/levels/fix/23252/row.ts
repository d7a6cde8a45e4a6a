/*
 * Gives this level's place and a flag, checked against LevelRow by satisfies.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1520, newtips: true } satisfies LevelRow;
