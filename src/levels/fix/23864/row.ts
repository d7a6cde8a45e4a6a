/*
 * One typed settings row for this level, with nothing computed.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3890, newtips: true } satisfies LevelRow;
