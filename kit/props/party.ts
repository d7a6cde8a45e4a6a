/** What a birthday needs: a cake in tiers with all its candles, a paper blower, and guests made of dust. */
import { at, cel, type Drawing, ellipse, fill, INK, line, path, rod, roundRect, stack } from '../draw/index.ts';

const WAX = ['#FF86AE', '#7CC7E8', '#FFD75E', '#9BD66B', '#C9A3F0'];

/** A thin candle, so long; origin at its foot. */
export const slimCandle = (length = 34, colour = '#FF86AE', lit = true): Drawing =>
  stack(
    line(path`M0,0V${-length}`, INK, 13),
    line(path`M0,-1V${1 - length}`, colour, 7),
    lit && [
      fill(ellipse(0, -length - 13, 13, 16), '#FFE98A', { opacity: 0.4 }),
      fill(
        path`M0,${-length - 26}Q11,${-length - 8} 0,${-length - 4}Q-11,${-length - 8} 0,${-length - 26}z`,
        '#FFB02E',
      ),
    ],
  );

/** Candles in a row, so wide, as on the edge of a cake or in a box. */
export const candleRow = (width: number, lit = true, pitch = 21, length = 32): Drawing => {
  const count = Math.max(2, Math.round(width / pitch));
  return stack(
    Array.from({ length: count }, (_, i) =>
      at(slimCandle(length + ((i * 7) % 3) * 5, WAX[(i * 3) % WAX.length], lit), (i / (count - 1) - 0.5) * width, 0),
    ),
  );
};

/** One tier of a cake with its icing; origin in the middle of its foot. */
export const cakeTier = (width: number, height: number, colour = '#FFB7CB', icing = '#FFF9EE'): Drawing => {
  const [half, drops] = [width / 2, Math.round(width / 38)];
  const step = width / drops;
  const hem = Array.from({ length: drops }, (_, i) => `q${step / 2},${i % 2 ? 34 : 20} ${step},0`).join('');
  return stack(
    cel(roundRect(-half, -height, width, height, 12), colour),
    cel(
      `${path`M${-half},${-height * 0.66}`}${hem}${path`V${-height + 8}Q${half},${-height - 8} ${half - 14},${-height - 8}H${14 - half}Q${-half},${-height - 8} ${-half},${-height + 8}z`}`,
      icing,
      {
        line: 4,
      },
    ),
  );
};

/** A paper blower, unrolled to the right; origin at the mouth. */
export const blower = (length = 96): Drawing =>
  stack(
    rod(path`M0,0H${length}a15,15 0 1 1 -15,15`, '#FF86AE', 14),
    line(path`M24,0h10M50,0h10M76,0h10`, '#FFF6E3', 14),
    cel(roundRect(-10, -9, 26, 18, 5), '#FFD75E', { line: 4 }),
  );

/** Dust that has been sitting there for years, and has grown eyes; origin at its foot. */
export const dustBunny = (size = 84, dressed = false): Drawing => {
  const r = size / 2;
  const tufts = Array.from({ length: 11 }, (_, i) => {
    const [a, b] = [(i / 11) * 2 * Math.PI, ((i + 0.5) / 11) * 2 * Math.PI];
    const [c, d] = [Math.cos(b) * r * 1.16, Math.sin(b) * r * 0.98 - r * 0.86];
    const next = ((i + 1) / 11) * 2 * Math.PI;
    const [x, y] = [Math.cos(next) * r * 0.94, Math.sin(next) * r * 0.8 - r * 0.86];
    return `${i ? '' : path`M${Math.cos(a) * r * 0.94},${Math.sin(a) * r * 0.8 - r * 0.86}`}${path`Q${c},${d} ${x},${y}`}`;
  });
  return stack(
    cel(`${tufts.join('')}z`, '#B9AFC6'),
    fill(ellipse(-r * 0.3, -r, r * 0.2, r * 0.24) + ellipse(r * 0.3, -r, r * 0.2, r * 0.24), '#FFFFFF'),
    fill(ellipse(-r * 0.26, -r * 0.98, r * 0.1, r * 0.13) + ellipse(r * 0.34, -r * 0.98, r * 0.1, r * 0.13), INK),
    dressed &&
      cel(path`M${-r * 0.42},${-r * 1.62}L${r * 0.08},${-r * 2.6}L${r * 0.46},${-r * 1.6}z`, '#FF86AE', { line: 4 }),
    dressed && fill(ellipse(r * 0.08, -r * 2.6, 8), '#FFD75E'),
  );
};
