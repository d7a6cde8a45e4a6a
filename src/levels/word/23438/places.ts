/** One lies over a ball, the chin on its top; the other stands beside it. */
export const LYING = { x: 350, y: 906, scale: 1.35 };
export const STANDING = { x: 674, y: 664, scale: 0.86 };
