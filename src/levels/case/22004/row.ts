/*
 * Gives the level its place, tag and tip setting.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3540, tag: 'new', newtips: true } satisfies LevelRow;
