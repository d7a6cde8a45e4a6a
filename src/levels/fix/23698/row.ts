/*
 * Gives this level its row: place 3820, tagged hot, newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3820, tag: 'hot', newtips: true } satisfies LevelRow;
