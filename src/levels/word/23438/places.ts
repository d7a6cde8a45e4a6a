/** One lies at the end of the mat, the chin on its edge; the other stands over it. */
export const LYING = { x: 350, y: 944, scale: 1.35 };
export const STANDING = { x: 674, y: 664, scale: 0.86 };
