/** Seats, racks and poles of trains and aeroplanes. The origin is the middle of the feet. */
import {
  C,
  cel,
  type Drawing,
  groundShadow,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
  withTops,
} from '../../draw/index.ts';
import { STEEL } from './parts.ts';

/** A train seat from the side, looking right; one sits at 92. */
export function trainSeat({ width: w = 180, colour = '#4F8FB8' } = {}): Drawing {
  const back = path`M${-w / 2},-60Q${-w / 2 - 10},-250 ${-w / 2 + 8},-262Q${-w / 2 + 40},-276 ${-w / 2 + 48},-240L${-w / 2 + 58},-110z`;
  return withTops(
    [[-w / 2 + 56, -98, w - 66]],
    groundShadow(w, 18),
    rod(path`M${-w * 0.3},-50V-6M${w * 0.3},-50V-6M${-w * 0.4},-5H${w * 0.4}`, STEEL, 9),
    cel(back, colour, { inside: line(path`M${-w / 2 + 6},-200l50,0`, light(colour, 0.5), 7) }),
    cel(roundRect(-w / 2 + 2, -104, w - 6, 52, 18), light(colour, 0.14)),
    cel(roundRect(-w / 2 + 2, -262, 42, 44, 14), '#FFF6E6', { line: 4 }),
  );
}

/** An aeroplane seat from the front, with its belt and a pocket of rules. */
export function planeSeat({ colour = '#5B7FC8' } = {}): Drawing {
  return withTops(
    [[-56, -72, 112]],
    cel(roundRect(-40, -36, 16, 36, 4), STEEL, { line: 4 }),
    cel(roundRect(24, -36, 16, 36, 4), STEEL, { line: 4 }),
    cel(roundRect(-58, -232, 116, 176, 28), colour, {
      inside: line('M-34,-180V-60M34,-180V-60', shade(colour, 0.3), 4),
    }),
    cel(roundRect(-38, -240, 76, 46, 14), '#FFF6E6', { line: 4 }),
    cel(roundRect(-64, -78, 128, 46, 16), light(colour, 0.15)),
    [-1, 1].map((side) => cel(roundRect(side * 68 - 9, -126, 18, 74, 8), shade(colour, 0.25))),
    rod('M-50,-72Q0,-58 50,-72', '#8C86A4', 6, { line: 3.5 }),
    cel(roundRect(-13, -76, 26, 19, 4), '#FFD95E', { line: 3.5 }),
  );
}

/** The rack over the windows; things stand on it. Origin in the middle of its upper side. */
export function luggageRack(width: number): Drawing {
  const bars = path`M${-width / 2},14H${width / 2}M${-width / 2},26H${width / 2}`;
  const count = Math.max(2, Math.round(width / 240));
  const arms = Array.from({ length: count + 1 }, (_, i) => path`M${-width / 2 + 12 + (i * (width - 24)) / count},6v34`);
  return stack(
    rod(arms.join(''), '#FFD95E', 7, { line: 4 }),
    rod(bars, STEEL, 6, { line: 3.5 }),
    rod(path`M${-width / 2},4H${width / 2}`, STEEL, 6, { line: 3.5 }),
  );
}

/** A small table under a window, on one leg; things stand on it at 120. */
export function foldingTable({ width: w = 130 } = {}): Drawing {
  return stack(rod('M0,-104V-6', STEEL, 9), cel(roundRect(-w / 2, -120, w, 18, 8), WOOD.floor));
}

/** The long bench of an underground train; one sits at 88. */
export function longBench({ width: w = 420, colour = C.teal as string } = {}): Drawing {
  const seats = Math.round(w / 84);
  const dips = Array.from({ length: seats - 1 }, (_, i) => path`M${-w / 2 + ((i + 1) * w) / seats},-172v84`);
  return withTops(
    [[-w / 2, -90, w]],
    groundShadow(w, 20),
    cel(roundRect(-w / 2 + 10, -66, w - 20, 60, 8), '#B9C3D6'),
    cel(roundRect(-w / 2, -184, w, 96, 22), colour, { inside: line(dips.join(''), shade(colour, 0.26), 5) }),
    cel(roundRect(-w / 2 - 6, -98, w + 12, 40, 17), light(colour, 0.16)),
  );
}
