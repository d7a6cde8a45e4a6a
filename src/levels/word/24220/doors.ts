/** Where the doors of the house stand, three on each of two floors. */
export const doorAt = (i: number): [x: number, y: number] => [532 + (i % 3) * 166, i % 6 < 3 ? 298 : 596];
