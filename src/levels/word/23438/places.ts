/** One lies at the end of the mat, the chin on its edge; the other stands over it. At the end they change places to the inch. */
export const LYING = { x: 350, y: 1044, scale: 1.35 };
export const STANDING = { x: 660, y: 644, scale: 0.9 };
