import { spot } from '../../../common/find/index.ts';

/** Where the glitter lies that the broom sweeps up in one go. */
export const PILES = [spot(300, 610), spot(430, 632), spot(560, 612), spot(700, 606)] as const;
/** Where the broom stands. */
export const CORNER = spot(800, 586);
