/** Materials and tools of a building site, each as it is carried. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  line,
  path,
  prop,
  rod,
  roundRect,
  stack,
} from '../draw/index.ts';

/** A bundle of long things: steel, pillars, cables. */
export const rods = (colour = '#C8805A', thickness = 8): Drawing =>
  stack(
    [-18, -6, 6, 18].map((d) =>
      stack(
        line(path`M${-40 + d},${34 + d * 0.4}L${40 + d},${-38 + d * 0.4}`, INK, thickness + 6),
        line(path`M${-40 + d},${34 + d * 0.4}L${40 + d},${-38 + d * 0.4}`, colour, thickness),
      ),
    ),
    line('M-26,10L6,30', C.red, 7),
  );

/** A bucket full of something wet. */
export const pail = (colour: string): Drawing =>
  stack(
    line('M-32,-20Q0,-66 32,-20', INK, 6),
    cel('M-36,-22H36L28,36H-28z', '#8E9BD0', { inside: line('M-40,-4H40', '#6E7AB5', 5) }),
    cel(ellipse(0, -22, 36, 11), colour),
  );

/** A welder's torch, burning. */
export const torch = (): Drawing =>
  stack(
    line('M-30,40Q-50,46 -52,24M-18,40Q-26,58 -46,52', INK, 13),
    line('M-30,40Q-50,46 -52,24', '#FF5C6A', 6),
    line('M-18,40Q-26,58 -46,52', '#5CC94C', 6),
    rod('M8,-4L26,-24L42,-20', '#E0A03C', 8, { line: 4 }),
    cel('M-36,26L2,-14L16,0L-20,44Q-34,42 -36,26z', '#57537A', { inside: line('M-22,22L-2,2', '#8A86A8', 5) }),
    cel('M42,-32Q62,-36 76,-18Q60,-4 42,-8z', '#5CC8F8', { line: 4 }),
    fill('M44,-25Q56,-26 62,-18Q54,-12 44,-14z', '#FFFFFF'),
  );

/** An excavator: a tractor with an arm and a bucket, about so wide. */
export const digger = (size = 96): Drawing =>
  at(
    stack(
      prop('tractor', 96, { x: 22 }),
      rod('M-18,-6L-50,-52L-74,-8', '#FFCB3D'),
      cel('M-90,-14H-58L-62,18Q-84,22 -96,8z', '#8A86A8'),
    ),
    0,
    0,
    { scale: size / 166 },
  );

/** Sheets of something flat. */
export const sheets = (colour: string, inside?: Drawing): Drawing =>
  stack([16, 0, -16].map((y) => cel(path`M-50,${y + 8}L-10,${y - 14}H50L10,${y + 8}z`, colour, { inside })));

/** A roll of cloth, felt or paper. */
export const roll = (colour: string, inner = '#FFFFFF'): Drawing =>
  stack(
    cel(roundRect(-46, -22, 92, 44, 20), colour),
    cel(ellipse(42, 0, 12, 22), inner, { line: 3.5 }),
    line(ellipse(42, 0, 5, 10), INK, 3),
  );

/** What is left of a building of two colours, before a cloud of dust. */
export const rubble = (stone = '#B9B4C8', brick = '#C8704A', dust = 1): Drawing =>
  stack(
    [
      [-180, -60, 90],
      [180, -60, 90],
      [0, -150, 120],
      [-90, -120, 90],
      [100, -120, 90],
    ].map(([x = 0, y = 0, r = 0]) =>
      fill(ellipse(x * dust, y * dust, r * dust, r * dust * 0.7), '#E8DCC8', { opacity: 0.95 }),
    ),
    [
      [0, -96, 70],
      [-76, -52, 84],
      [74, -46, 80],
      [-168, 0, 64],
      [-60, 2, 86],
      [50, 4, 80],
      [156, 2, 62],
    ].map(([x = 0, y = 0, r = 0], i) =>
      cel(
        path`M${x - r},${y + 30}L${x - r * 0.5},${y - r * 0.6}L${x + r * 0.4},${y - r * 0.5}L${x + r},${y + 30}z`,
        i % 2 ? brick : stone,
      ),
    ),
  );
