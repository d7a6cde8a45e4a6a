/*
 * Gives the level its row: place 4040, tagged hot, newtips set.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4040, tag: 'hot', newtips: true } satisfies LevelRow;
