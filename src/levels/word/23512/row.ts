/*
 * Exports one level's plain settings, checked against LevelRow at compile time.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2070, type: [3], tag: 'horror', countDown: 180, countBtn: true } satisfies LevelRow;
