/** Where they dance, from the first to the last: x, y of the feet, and how large one is there. */
export type Dancer = readonly [x: number, y: number, size: number];

/** Those behind her whom one sees at the start. */
export const COPYING: readonly Dancer[] = [
  [640, 690, 0.6],
  [732, 636, 0.49],
  [768, 574, 0.4],
  [738, 522, 0.33],
  [676, 486, 0.27],
  [612, 462, 0.22],
  [556, 444, 0.18],
];

/** A place on the whole street, which winds from her feet (0) to the last house (1). */
export const bend = (way: number): Dancer => {
  const far = 1 - way;
  return [510 - 310 * far ** 0.45 * Math.cos(way * 3.8 * Math.PI), 610 + 700 * far ** 1.3, 0.9 * far ** 1.75];
};
/** Two hundred, or as many as one can count: nobody stands on somebody else's foot. */
export const DANCING: readonly Dancer[] = (() => {
  const all: Dancer[] = [bend(0.11)];
  for (let way = 0.11; way < 0.93; way += 0.002) {
    const [x, y, size] = bend(way);
    const [x0, y0] = all.at(-1) ?? [0, 0];
    if (Math.hypot(x - x0, (y - y0) * 1.6) > 190 * size + 6) all.push([x, y, size]);
  }
  return all;
})();
