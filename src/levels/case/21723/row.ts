/*
 * Gives this level's row without a tag, which LevelRow allows.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3970, newtips: true } satisfies LevelRow;
