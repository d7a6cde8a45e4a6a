/** Measures of the bell tower: each eave is shorter than the one below. */
export const EAVES = 8;
export const PITCH = 132;
/** From the top: where its cats sit, y down, and half its width. */
export const floorOf = (i: number): number => (i - (EAVES - 1) / 2) * PITCH + 62;
export const halfOf = (i: number): number => 190 + i * 24;
