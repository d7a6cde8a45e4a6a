/** Where the doors of the house stand, two on each of two floors, and how large. */
export const doorAt = (i: number): [x: number, y: number] => [596 + (i % 2) * 264, i % 4 < 2 ? 254 : 688];
export const DOOR = 2;
