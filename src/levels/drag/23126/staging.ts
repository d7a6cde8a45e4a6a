/** The last picture: how high each neighbour is, and where the cat treads, from the lowest head to the branch. */
export const GROUND = 1318;
export const RISE = 215;
export const HEADS = [196, 352, 508, 664].map((x, column) => [x, GROUND - (column + 1) * RISE] as const);
