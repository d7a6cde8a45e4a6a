/** The bush from inside: leaves all round, and a gap to look through. */
import { at, cel, clipTo, cutOut, type Drawing, fill, line, path, polygon, stack } from '../../../../kit/index.ts';

type Point = readonly [x: number, y: number];
const GREENS = ['#2F7D4F', '#3C9458', '#4FAE5F', '#2A6E4A'];

/** The edge of the gap, round with full corners, and that of a heart. */
const hole = (t: number): Point => {
  const [c, s] = [Math.cos(t), Math.sin(t)];
  return [Math.sign(c) * Math.abs(c) ** 0.62 * 352, Math.sign(s) * Math.abs(s) ** 0.62 * (s > 0 ? 336 : 310)];
};
const heart = (t: number): Point => [
  22.5 * 16 * Math.sin(t) ** 3,
  -27 * (13 * Math.cos(t) - 5 * Math.cos(2 * t) - 2 * Math.cos(3 * t) - Math.cos(4 * t)) - 40,
];
/** Origin near its stalk, the tip upwards. */
export const leaf = (long: number, colour: string): Drawing =>
  cel(path`M0,40C-42,10 -30,${-long * 0.6} 0,${-long}C30,${-long * 0.6} 42,10 0,40z`, colour, { line: 5 });

/** Leaves that point into the gap, as they have grown. */
const rim = (wild: number): Drawing[] =>
  [90, 44, 0].flatMap((out, row) =>
    Array.from({ length: 38 }, (_, i) => {
      const [x, y] = hole(((i + row * 0.5) / 38) * 2 * Math.PI);
      const far = Math.hypot(x, y);
      const chance = ((i * 37 + row * 17) % 11) / 10 - 0.5;
      // Before the building site they are short.
      const long = 54 + wild * (0.6 + chance) * (y > 200 && Math.abs(x) < 300 ? 10 : 70);
      return at(leaf(long, GREENS[(i * 3 + row) % 4] ?? ''), x + (x / far) * (out + 26), y + (y / far) * (out + 26), {
        turn: (Math.atan2(y, x) * 180) / Math.PI - 90 + chance * 70,
        scale: 1.1,
      });
    }),
  );

/** Leaves everywhere: what the scissors leave of them is a clean edge. */
function hedge([w, h]: Point, hidden: (x: number, y: number) => boolean): Drawing[] {
  const [columns, rows] = [Math.ceil(w / 62), Math.ceil(h / 74)];
  return Array.from({ length: columns * rows }, (_, i) => {
    const [column, row] = [i % columns, Math.floor(i / columns)];
    const x = (column + (row % 2) / 2 + 0.25) * 62 - w / 2;
    const y = (row + 0.6) * 74 - h / 2;
    return hidden(x, y)
      ? stack()
      : at(leaf(58, GREENS[(i * 5 + row) % 4] ?? ''), x, y, { turn: ((i * 47) % 13) * 12 - 72 });
  });
}

/** Everything around a gap, `w` by `h`, origin in the middle. `wild` is 0 once it has been trimmed. */
export function around(shape: 'hole' | 'heart', wild: number, [w, h]: Point): Drawing {
  const points = Array.from({ length: 96 }, (_, i): [number, number] => {
    const [x, y] = (shape === 'heart' ? heart : hole)((i / 96) * 2 * Math.PI);
    return wild ? [x * 1.12, y * 1.12] : [x, y];
  });
  const gap = polygon(...points);
  const outer = path`M${-w / 2},${-h / 2}H${w / 2}V${h / 2}H${-w / 2}z`;
  const dark = fill(outer, '#235C42');
  if (wild) return clipTo(stack(cutOut(dark, gap), rim(wild)), outer);
  const isInside = (x: number, y: number) =>
    shape === 'heart' ? Math.hypot(x / 250, (y + 80) / 220) < 1 : Math.hypot(x / 300, y / 260) < 1;
  return clipTo(stack(cutOut(stack(dark, hedge([w, h], isInside)), gap), line(gap, '#3D2436', 9)), outer);
}
