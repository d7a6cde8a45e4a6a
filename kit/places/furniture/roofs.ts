/** What stands on roofs and hangs on house fronts: tanks, aerials, chimneys, balconies, windows that open. */
import {
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  INK,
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
import type { Leaf } from '../plans/plan.ts';
import { lampsBurn, setting } from '../setting.ts';
import { GLASS } from '../time.ts';
import { glint } from './parts.ts';

/** A water tank on legs; origin at its foot. */
export function waterTank({ width: w = 170, colour = '#7FB6D9' } = {}): Drawing {
  const h = w * 0.82;
  return stack(
    groundShadow(w, 20),
    rod(
      path`M${-w * 0.36},0L${-w * 0.3},-96M${w * 0.36},0L${w * 0.3},-96M${-w * 0.34},-20L${w * 0.31},-84M${w * 0.34},-20L${-w * 0.31},-84`,
      '#8E86B0',
      6,
      { line: 4 },
    ),
    cel(roundRect(-w / 2, -92 - h, w, h, 14), colour, {
      inside: line(path`M${-w / 2},${-92 - h * 0.3}h${w}M${-w / 2},${-92 - h * 0.64}h${w}`, shade(colour, 0.24), 6),
    }),
    cel(path`M${-w * 0.54},${-90 - h}Q0,${-150 - h} ${w * 0.54},${-90 - h}z`, light(colour, 0.3)),
  );
}

/** An old television aerial; birds like it. Origin at its foot. */
export function aerial(height = 190): Drawing {
  const rods = path`M0,0V${-height}M-62,${-height + 16}H62M-44,${-height + 44}H44M-28,${-height + 70}H28`;
  return rod(rods, '#9FA8C4', 4.5, { line: 3.75 });
}

/** A chimney of bricks that smokes; origin at its foot. */
export function chimney({ width: w = 64, smokes = true } = {}): Drawing {
  return stack(
    smokes &&
      fill(ellipse(6, -152, 22, 17) + ellipse(30, -190, 28, 21) + ellipse(66, -236, 34, 25), '#FFFFFF', {
        opacity: 0.7,
      }),
    cel(path`M${-w / 2},4V-104h${w}V4z`, '#C9745C', {
      inside: line(
        path`M${-w / 2},-76h${w}M${-w / 2},-48h${w}M${-w / 2},-20h${w}M0,-76v28M${-w / 4},-104v28M${w / 4},-48v28`,
        '#9A5148',
        4,
      ),
    }),
    cel(roundRect(-w / 2 - 8, -120, w + 16, 20, 5), '#E0A08A'),
  );
}

/** The small house over a roof's stairs, with its door; origin at its foot. */
export function roofHouse({
  width: w = 230,
  height: h = 270,
  colour = '#E9C9A8',
  leaf = 'shut' as Leaf,
} = {}): Drawing {
  return stack(
    groundShadow(w, 20),
    cel(path`M${-w / 2},0V${-h}h${w}V0z`, colour),
    cel(roundRect(-w / 2 - 12, -h - 16, w + 24, 24, 6), shade(colour, 0.14)),
    cel(roundRect(-58, -206, 116, 206, 5), lampsBurn() && leaf !== 'shut' ? '#FFD98A' : '#4A3F6E', { line: 4 }),
    cel(
      leaf === 'shut'
        ? 'M-56,-204H56V-2H-56z'
        : leaf === 'ajar'
          ? 'M-56,-204L34,-196V8L-56,-2z'
          : 'M-56,-204L-96,-190V16L-56,-2z',
      '#5B9A8E',
      { line: 4 },
    ),
    leaf === 'shut' && cel(ellipse(38, -98, 7), '#FFD95E', { line: 3 }),
  );
}

/** A rail of iron bars with a handrail, to look over; origin in the middle of its foot. */
export function rail({ width: w = 1000, height: h = 150, colour = '#5B6FA8', step = 42 } = {}): Drawing {
  const bars = Array.from({ length: Math.floor(w / step) }, (_, i) => path`M${-w / 2 + (i + 0.5) * step},0V${-h}`).join(
    '',
  );
  return stack(
    rod(bars, colour, 6.5, { line: 4.25 }),
    cel(roundRect(-w / 2 - 10, -h - 10, w + 20, 22, 9), light(colour, 0.2), { line: 4 }),
    cel(roundRect(-w / 2 - 10, -18, w + 20, 18, 6), colour, { line: 4 }),
  );
}

/** A window of a house front: shut and dark, ajar (lit behind its curtains), or open with both wings out. Origin in the middle of its sill. */
export function frontWindow({
  width: w = 130,
  height: h = 136,
  colour = '#4F8F9A',
  leaf = 'shut' as Leaf,
  curtain = '',
} = {}): Drawing {
  const { time } = setting();
  const lit = leaf !== 'shut';
  const pane =
    lit && lampsBurn() ? '#FFE28A' : lit ? '#6E5F96' : time === 'night' || time === 'evening' ? '#4F4F96' : GLASS[time];
  const wing = (side: 1 | -1) =>
    cel(path`M${side * (w / 2)},${-h}L${side * (w / 2 + 38)},${-h - 8}V10L${side * (w / 2)},0z`, colour, {
      line: 4,
      inside: fill(
        path`M${side * (w / 2 + 8)},${-h + 12}L${side * (w / 2 + 30)},${-h + 8}V-6L${side * (w / 2 + 8)},-12z`,
        '#BFEBFF',
      ),
    });
  return withTops(
    [[-w / 2, 0, w]],
    cel(roundRect(-w / 2 - 9, -h - 9, w + 18, h + 14, 5), '#FFF6E6'),
    cel(path`M${-w / 2},${-h}h${w}V0h${-w}z`, pane, {
      line: 4,
      shift: [0, lit ? 7 : 0],
      inside: lit ? undefined : glint(-w / 2, -h, w, h),
    }),
    curtain &&
      stack(
        fill(
          path`M${-w / 2},${-h}h${w * 0.3}Q${-w * 0.16},${-h * 0.5} ${-w * 0.34},0H${-w / 2}zM${w / 2},${-h}h${-w * 0.3}Q${w * 0.16},${-h * 0.5} ${w * 0.34},0H${w / 2}z`,
          curtain,
        ),
      ),
    leaf === 'open' ? stack(wing(-1), wing(1)) : line(path`M0,${-h}V0M${-w / 2},${-h * 0.62}h${w}`, colour, 8),
  );
}

/** The sill of such a window, with room for things and elbows; put people behind it. Origin in the middle of its upper edge. */
export function sill({ width: w = 170 } = {}): Drawing {
  return cel(roundRect(-w / 2, 0, w, 20, 6), '#E3DCEC');
}

/** A room of a house that is cut open, with its wallpaper, skirting and a lamp; from its lower left corner. */
export function cutRoom({ width: w = 300, height: h = 200, colour = '#FFE9BC', dots = false } = {}): Drawing {
  const pale = light(colour, 0.5);
  const marks = dots
    ? Array.from({ length: Math.floor((w / 36) * (h / 36)) }, (_, i) =>
        ellipse(18 + (i % Math.floor(w / 36)) * 36, -24 - Math.floor(i / Math.floor(w / 36)) * 36, 5),
      ).join('')
    : Array.from({ length: Math.ceil(w / 52) }, (_, i) => path`M${i * 52},0v${-h}h26v${h}z`).join('');
  return stack(
    fill(path`M0,0V${-h}h${w}V0z`, colour),
    fill(marks, pale, { opacity: 0.6 }),
    fill(path`M0,${-h}h${w}v34h${-w}z`, '#5A2A78', { opacity: 0.14 }),
    fill(path`M0,-18h${w}V0H0z`, WOOD.floor),
    line(path`M0,-18h${w}`, '#7A5468', 3.5),
    line(path`M${w / 2},${-h}v20`, INK, 5),
    cel(path`M${w / 2 - 24},${-h + 38}q24,-36 48,0z`, C.yellow, { line: 4 }),
  );
}
