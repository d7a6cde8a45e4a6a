/*
 * Sets the level's place and countdown, checked against LevelRow by satisfies.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1660, countDown: 180, countBtn: true, newtips: true } satisfies LevelRow;
