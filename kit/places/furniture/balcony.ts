/** Balconies of a house front: what is behind somebody who stands there, and what is before them. */
import { cel, type Drawing, fill, light, line, path, roundRect, shade, stack, withTops } from '../../draw/index.ts';

export interface BalconyOptions {
  width?: number;
  height?: number;
  colour?: string;
  curtain?: string;
  /** Shut: the blind is down. */
  shut?: boolean;
}

/** The open door to a balcony, with its curtains. Origin in the middle of the parapet's upper edge; people stand between it and the `parapet`. */
export function balconyDoor({
  width: w = 140,
  height: h = 134,
  colour = '#FFF6E6',
  curtain = '#FFB9CC',
  shut,
}: BalconyOptions = {}): Drawing {
  const rows = Math.floor(h / 15);
  return stack(
    cel(roundRect(-w / 2 - 9, -h - 9, w + 18, h + 20, 6), colour, { line: 4 }),
    cel(path`M${-w / 2},${-h}h${w}V10h${-w}z`, shut ? '#BFD3C4' : '#6A5689', {
      line: 4,
      shift: [0, 8],
      inside: shut
        ? line(Array.from({ length: rows }, (_, i) => path`M${-w / 2},${i * 15 - h + 12}h${w}`).join(''), '#93AF9D', 4)
        : fill(path`M${-w / 2},${-h}h${w}v26h${-w}z`, '#4C3B6B'),
    }),
    !shut &&
      [-1, 1].map((side) =>
        cel(
          path`M${(side * w) / 2},${-h + 4}H${side * w * 0.27}Q${side * w * 0.42},${-h * 0.5} ${side * w * 0.33},10H${(side * w) / 2}z`,
          curtain,
          {
            line: 3.5,
            inside: line(
              path`M${side * w * 0.41},${-h}Q${side * w * 0.47},${-h * 0.4} ${side * w * 0.42},10`,
              shade(curtain, 0.18),
              4,
            ),
          },
        ),
      ),
  );
}

/** What one leans on: a handrail, a plate with bars before it, the floor. Things stand on it. Origin in the middle of its upper edge. */
export function parapet({ width: w = 172, height: h = 46, colour = '#4F9FA8' }: BalconyOptions = {}): Drawing {
  const bars = Math.round(w / 19);
  return withTops(
    [[-w / 2, -4, w]],
    cel(roundRect(-w / 2 + 5, 0, w - 10, h, 4), colour, {
      line: 4,
      inside: line(
        Array.from({ length: bars }, (_, i) => path`M${-w / 2 + (i + 0.5) * (w / bars)},6V${h}`).join(''),
        shade(colour, 0.2),
        5,
      ),
    }),
    cel(roundRect(-w / 2, -6, w, 15, 6), light(colour, 0.35), { line: 4 }),
    cel(roundRect(-w / 2 - 6, h - 4, w + 12, 15, 4), '#EFE2D2', { line: 4 }),
  );
}
