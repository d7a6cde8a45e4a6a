/** In this order he tries things; so many pairs lie about at once, and each failure brings the next one to his mind. */
export const ORDER: readonly number[] = [2, 1, 5, 6, 8, 11, 3, 9, 4, 7, 10, 12];
export const AT_ONCE = 4;
