/** Title ribbons: an arched band with folded ends. Its middle is straight, so that it stretches. */
import { light, shade } from '../draw/colour.ts';
import { stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { cel, fill, line, polygon } from '../draw/shape.ts';
import { deep } from './frame.ts';

type Point = [x: number, y: number];

/** Height of the band, and how much lower its ends hang than its middle. */
const BAND = 80;
const ARCH = 13;
/** How far the folded ends reach beyond the band. */
const TAIL = 46;
const TOP = -(BAND + ARCH) / 2;

/** Everything between the two ends is straight and may be stretched. */
export const RIBBON_END = 150;

/** An edge of the band from left to right; the middle pair of points is the straight part. */
function edge(half: number, y: number): Point[] {
  const straight = Math.max(0, half + TAIL + 5 - RIBBON_END);
  const bend = (half + straight) / 2;
  const right: Point[] = [
    [straight, y],
    [bend, y],
    [half, y + ARCH],
  ];
  return [...right.map(([x, height]): Point => [-x, height]).reverse(), ...right];
}

const along = ([a, b, c, d, e, f]: Point[]): string => `${a}Q${b} ${c}L${d}Q${e} ${f}`;

/** A ribbon around its title, `width` from tip to tip. */
export function ribbon(width: number, colour: string): Drawing {
  const half = width / 2 - TAIL - 5;
  const foot = TOP + ARCH + BAND;
  const band = `M${along(edge(half, TOP))}L${along(edge(half, TOP + BAND).reverse())}z`;
  const end = (side: -1 | 1): Drawing[] => {
    const [inner, outer] = [side * (half - 40), side * (half + TAIL)];
    const [upper, lower] = [TOP + ARCH + 12, foot + 10];
    const notch = outer - side * 24;
    const tail = polygon([outer, upper], [inner, upper], [inner, lower], [outer, lower], [notch, (upper + lower) / 2]);
    const fold = polygon([side * half, foot - 6], [side * half, foot + 1], [inner, lower], [inner, foot - 8]);
    return [cel(tail, shade(colour, 0.3), { line: 5, shift: [0, -6] }), fill(fold, deep(colour))];
  };
  return stack(
    end(-1),
    end(1),
    cel(band, colour, { line: 5, shift: [0, -7], shade: deep(colour) }),
    line(`M${along(edge(half - 16, TOP + 9))}`, light(colour, 0.55), 5),
  );
}
