/*
 * Sets the level's place and countdown, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 810, type: [3], countDown: 240, countBtn: true } satisfies LevelRow;
