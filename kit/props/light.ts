/** Light that is a picture of its own: over any ground, by day and by night. `glow` only works within a drawing. */
import { C, type Drawing, ellipse, fill, gradient, path, stack } from '../draw/index.ts';

/** A soft round light: around a lamp, a phone, a halo. Origin in its middle. */
export const shine = (radius: number, colour: string = '#FFF3B0', strength = 0.9): Drawing =>
  fill(
    ellipse(0, 0, radius),
    gradient(
      [
        [colour, strength],
        [colour, strength * 0.5],
        [colour, strength * 0.14],
        [colour, 0],
      ],
      { way: 'out' },
    ),
  );

/** Rays around what has just turned out to be wonderful. Origin in their middle. */
export const rays = (radius = 300, colour: string = C.yellow, count = 14): Drawing =>
  stack(
    fill(
      Array.from({ length: count }, (_, i) => {
        const [a, b] = [(i / count) * 2 * Math.PI, ((i + 0.5) / count) * 2 * Math.PI];
        return path`M0,0L${Math.cos(a) * radius},${Math.sin(a) * radius}L${Math.cos(b) * radius},${Math.sin(b) * radius}z`;
      }).join(''),
      gradient(
        [
          [colour, 0.75],
          [colour, 0],
        ],
        { way: 'out' },
      ),
    ),
  );
