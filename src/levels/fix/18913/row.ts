/*
 * Exports one plain record for this level, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1810, tag: 'hot', newtips: true } satisfies LevelRow;
