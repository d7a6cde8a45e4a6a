/*
 * Supplies the level's row, place 1640 with the `horror` tag and `newtips` on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1640, tag: 'horror', newtips: true } satisfies LevelRow;
