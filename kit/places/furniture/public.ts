/** What halls for everybody are made of: glass cases, plinths, ropes, counters behind glass; and the wall of a workshop. The origin is the middle of the feet. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  INK,
  light,
  line,
  mix,
  path,
  prop,
  rod,
  roundRect,
  shade,
  silhouette,
  stack,
  WOOD,
  withTops,
  words,
} from '../../draw/index.ts';
import type { Leaf } from '../plans/plan.ts';
import { BRASS, block, front, glint, knob, STEEL } from './parts.ts';

/** A plinth for one thing, with its label; empty it shows where the dust is missing. */
export function plinth({
  width: w = 130,
  height: h = 120,
  colour = '#E9E4F2',
  label = '',
  thing = undefined as Drawing | undefined,
} = {}): Drawing {
  return stack(
    groundShadow(w * 1.1, 18),
    block(-w / 2 + 10, 0, w - 20, h, colour, 4),
    cel(roundRect(-w / 2, -h - 8, w, 22, 6), light(colour, 0.4)),
    thing
      ? at(thing, -thing.x - thing.width / 2, -h - 6 - thing.y - thing.height + 4)
      : fill(ellipse(0, -h - 2, w * 0.24, 4), shade(colour, 0.28)),
    label &&
      stack(
        cel(roundRect(-w * 0.34, -h * 0.62, w * 0.68, 28, 4), BRASS, { line: 3.5 }),
        at(words(label, 18, { width: w * 0.6 }), 0, -h * 0.62 + 14),
      ),
  );
}

/** A glass case on such a plinth; open, its lid stands up. */
export function glassCase({
  width: w = 160,
  height: h = 110,
  glass = 130,
  colour = '#B99BC8',
  label = '',
  thing = undefined as Drawing | undefined,
  leaf = 'shut' as Leaf,
} = {}): Drawing {
  const pane = roundRect(-w / 2 + 8, -h - glass, w - 16, glass, 6);
  const lid = leaf === 'shut' ? 0 : leaf === 'ajar' ? -10 : -34;
  return stack(
    plinth({ width: w, height: h, colour, label, thing }),
    fill(pane, '#D6F1FB', { opacity: 0.42 }),
    line(pane, INK, 5),
    glint(-w / 2 + 8, -h - glass, w - 16, glass),
    at(cel(roundRect(0, -10, w, 14, 5), light(colour, 0.3)), -w / 2, -h - glass, { turn: lid }),
  );
}

/** Two brass posts with a red rope between them: nobody passes. */
export function ropeBarrier({ width: w = 220, colour = C.red as string } = {}): Drawing {
  const rope = path`M${-w / 2},-104Q0,-50 ${w / 2},-104`;
  const post = (x: number) =>
    stack(
      cel(ellipse(x, -5, 24, 9), BRASS, { line: 4 }),
      rod(path`M${x},-8V-112`, BRASS, 8),
      cel(ellipse(x, -118, 11), BRASS, { line: 4 }),
    );
  return stack(groundShadow(w * 1.1, 12), rod(rope, colour, 11), post(-w / 2), post(w / 2));
}

/** A counter behind glass with a slot to speak through; who serves stands behind its piece. Shut, a blind is down. */
export function serviceWindow({
  width: w = 240,
  number = '1',
  text = '',
  colour = '#5B9BD0',
  leaf = 'open' as Leaf,
} = {}): Drawing {
  const [top, sill] = [-372, -150];
  const pane = roundRect(-w / 2 + 14, top + 50, w - 28, sill - top - 50, 6);
  const slats = Array.from({ length: 9 }, (_, i) => path`M${-w / 2 + 16},${top + 70 + i * 18}h${w - 32}`).join('');
  return withTops(
    [[-w / 2, sill - 8, w]],
    groundShadow(w, 16),
    block(-w / 2, 0, w, -sill - 8, colour, 6),
    front(-w / 2 + 18, sill + 34, w - 36, -sill - 62, colour, 8),
    [-1, 1].map((side) => cel(roundRect(side * (w / 2 - 7) - 7, top, 14, sill - top, 4), '#F4F7FB', { line: 4 })),
    leaf === 'shut'
      ? cel(pane, '#E9E4F2', { line: 4, inside: line(slats, '#B9AFC6', 5) })
      : stack(
          fill(pane, '#D6F1FB', { opacity: 0.3 }),
          line(pane, INK, 4),
          glint(-w / 2 + 14, top + 50, w - 28, sill - top - 50),
        ),
    leaf !== 'shut' &&
      stack(
        fill(ellipse(0, -186, 20), '#FFFFFF', { opacity: 0.75 }),
        line(ellipse(0, -186, 20), INK, 4),
        fill([-9, 0, 9].map((x) => ellipse(x, -186, 2.6)).join(''), INK),
      ),
    cel(roundRect(-w / 2 - 6, sill - 10, w + 12, 24, 8), '#FFF6E6'),
    cel(roundRect(-w / 2, top, w, 54, 10), mix(colour, '#3D2436', 0.25)),
    at(words(text ? `${number} ${text}` : number, 30, { colour: '#FFFFFF', width: w - 30 }), 0, top + 27),
  );
}

/** A board with the outline of every tool; those that are `missing` leave only their outline. Origin in its middle. */
export function toolWall(
  tools: readonly string[],
  missing: readonly string[] = [],
  { columns = 5, cell = 78, colour = '#E9C08A' } = {},
): Drawing {
  const rows = Math.ceil(tools.length / columns);
  const [w, h] = [columns * cell + 30, rows * cell + 30];
  return stack(
    cel(roundRect(-w / 2, -h / 2, w, h, 10), colour),
    tools.map((tool, i) => {
      const [x, y] = [((i % columns) - (columns - 1) / 2) * cell, (Math.floor(i / columns) - (rows - 1) / 2) * cell];
      const drawn = prop(tool, cell * 0.68, { line: 3.5 });
      return at(missing.includes(tool) ? silhouette(drawn, shade(colour, 0.3)) : drawn, x, y);
    }),
  );
}

/** A heavy bench with a vice and drawers; things stand on it at 138. */
export function workbench({ width: w = 440, colour = WOOD.table as string } = {}): Drawing {
  return stack(
    groundShadow(w, 24),
    block(-w * 0.46, 0, 30, 130, shade(colour, 0.16), 5),
    block(w * 0.46 - 30, 0, 30, 130, shade(colour, 0.16), 5),
    cel(path`M${-w * 0.44},-50h${w * 0.88}v20h${-w * 0.88}z`, shade(colour, 0.1), { line: 4 }),
    [-0.16, 0.04].map((x) => stack(front(x * w, -112, w * 0.17, 40, colour), knob((x + 0.085) * w, -92, STEEL))),
    cel(roundRect(-w / 2, -138, w, 30, 7), light(colour, 0.12)),
    cel(roundRect(w * 0.3, -172, 26, 36, 5), '#5B7FB0', { line: 4 }),
    cel(roundRect(w * 0.3 + 34, -172, 20, 36, 5), '#5B7FB0', { line: 4 }),
    rod(path`M${w * 0.3 - 8},-152h84M${w * 0.3 + 72},-166v28`, STEEL, 6, { line: 4 }),
  );
}
