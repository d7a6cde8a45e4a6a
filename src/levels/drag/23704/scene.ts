import { heartScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Rows from the front, nearest first: height, the two places on the right of the aisle, and the size of a child. */
const ROWS = [
  [-184, [122, 268], 110],
  [-60, [116, 232], 103],
  [60, [76, 180], 95],
  [172, [52], 88],
] as const;
const SEATS = ROWS.flatMap(([y, right, size]) =>
  [...right.map((x) => -x).reverse(), ...right].map((x) => ({ at: [x, y] as const, size })),
);
const each = <T>(make: (seat: (typeof SEATS)[number]) => T): Record<string, T> =>
  Object.fromEntries(SEATS.map((seat, i) => [i + 1, make(seat)]));

export default heartScene({
  id: -23704,
  level,
  texts,
  frame: 'own',

  plates: false,
  twins: [
    [6, 7],
    [13, 14],
  ],
  spots: each(({ at }) => at),
  sizes: each(({ size }) => [size, size * 1.13]),
  links: { 5: [-332, 30], 7: [0, -30], 9: [-252, 96], 12: [262, 120], 13: [-118, 190] },
  front: [
    sprite('toilet=toilet', { at: [0, 10], z: 5, active: false }),
    sprite('teacher=teacher', { at: [0, -262], ownOrigin: true }),
    sprite('sick=sick', { at: [0, -262], ownOrigin: true, active: false }),
  ],
});
