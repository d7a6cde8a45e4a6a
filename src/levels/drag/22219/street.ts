/** The street goes up and down: by how much the windows of each house lie lower than those of the highest. */
export const DROPS: readonly number[] = [30, 12, 0, 8, 24];
