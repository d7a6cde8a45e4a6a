/*
 * Holds this level's row of settings, checked against LevelRow by satisfies.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3900, type: [4], tag: 'new', newtips: true } satisfies LevelRow;
