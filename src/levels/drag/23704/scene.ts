import { actor, heartScene, lastScene, screenSpot, standing, thing, type XY } from '../../../common/drag/index.ts';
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
/** Where their noses are before they get on. */
const HALF = [
  [302, 238],
  [304, 178],
  [302, 118],
  [306, 60],
  [248, 226],
  [250, 166],
  [142, 226],
] as const;
const NOSES = HALF.flatMap(([x, y]): XY[] => [
  [-x, y],
  [x, y],
]);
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
  board: [
    thing('wall', [0, -20]), // Two are aboard already.
    ...NOSES.map((at, i) => thing(`nose${i + 1}`, at, { active: i !== 3 && i !== 10 })),
  ],
  innocent: [thing('bucket', [0, 76]), actor('teacher', [0, -356], { scale: 0.74, z: 3 })],
  front: [thing('toilet', [0, 10], { z: 5, active: false })],
  above: [
    lastScene(
      'bend',
      actor('helper', screenSpot(782, 1046), { scale: 1 }),
      actor('sick', screenSpot(500, 1210), { scale: 1.62, by: 'lap', angle: 8 }),
      standing('helpers', screenSpot(0, 0)),
    ),
  ],
});
