/** Whoever waits stands left and right of the one whose turn it is; the first and the last are out of sight. */
export const COLUMNS = [98, 215, 328, 672, 785, 902] as const;
/** How much larger that one is. */
export const SITTER = 2.2;
