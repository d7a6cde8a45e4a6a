/*
 * One constant `LevelRow`, checked by `satisfies` yet keeping its narrower type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 500, newtips: true } satisfies LevelRow;
