/*
 * Hands over one plain settings object, shape-checked at compile time.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2810, type: [5], tag: 'hot', newtips: true } satisfies LevelRow;
