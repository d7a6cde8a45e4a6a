/*
 * The level's entry in the list: place, tag, countdown and two switches.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 460, tag: 'new', countDown: 180, countBtn: true, newtips: true } satisfies LevelRow;
