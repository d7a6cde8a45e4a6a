/*
 * Supplies a single level row, checked against LevelRow without widening its literals.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1310, type: [2], tag: 'new', newtips: true } satisfies LevelRow;
