import { spot, type XY } from '../../../common/find/index.ts';

/** In this order he tries things; so many pairs lie about at once, and each failure brings the next one to his mind. */
export const ORDER: readonly number[] = [2, 1, 5, 6, 8, 11, 3, 9, 4, 7, 10, 12];
export const AT_ONCE = 4;

/** These are gone before he can count them, and have to be caught: over the floor, under the roof, along the beam. */
export const FLEE: Readonly<Record<number, XY>> = { 2: spot(560, 664), 5: spot(288, 146), 6: spot(712, 146) };
