/** In which order they ring; one call is seen at a time. */
import type { XY } from '../../../common/drag/index.ts';

export const CALLS = [2, 1, 3, 6, 5, 4, 8, 10, 7, 9, 11, 13, 12, 14] as const;
/** The middle of the phone. */
export const PHONE: XY = [146, 30];
/** Where the caller's portrait belongs. */
export const FACE: XY = [146, 146];
/** Whoever has been recognised joins the others on the seats in front. */
export const seatOf = (i: number): XY => [-330 + (i % 5) * 62, -180 - Math.floor(i / 5) * 62];
