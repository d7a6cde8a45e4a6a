/** The saucer lies askew on the shop's sign: its left rim is up. */
export const TILT = 8;
const MIDDLE = [24, 108] as const;
const [COS, SIN] = [Math.cos((TILT * Math.PI) / 180), Math.sin((TILT * Math.PI) / 180)];

/** A place aboard, counted from the middle of the hull, y up. */
export const aboard = (x: number, y: number): [number, number] => [
  MIDDLE[0] + x * COS + y * SIN,
  MIDDLE[1] - x * SIN + y * COS,
];
