/*
 * Listing data for this level, checked against LevelRow by satisfies.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 730, type: [4], tag: 'new', newtips: true } satisfies LevelRow;
