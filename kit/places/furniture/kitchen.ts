/** The kitchen's own furniture. Units stand side by side on the floor; their work top lies at 150 unless another height is asked. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
  withTops,
} from '../../draw/index.ts';
import { block, front, handle, knob, pane, STEEL, WHITE_WARE } from './parts.ts';

export interface UnitOptions {
  width?: number;
  height?: number;
  colour?: string;
}

/** Base cupboards under one long work top. */
export function worktop({ width: w = 480, height: h = 150, colour = '#6CBFA8' }: UnitOptions = {}): Drawing {
  const count = Math.max(1, Math.round(w / 120));
  const step = (w - 8) / count;
  const doors = Array.from({ length: count }, (_, i) => {
    const x = -w / 2 + 4 + i * step;
    const drawers = i % 3 === 2;
    return drawers
      ? [0, 1, 2].map((k) =>
          stack(
            front(x + 8, -h + 32 + (k * (h - 52)) / 3, step - 16, (h - 52) / 3 - 6, colour),
            handle(x + step / 2, -h + 28 + ((k + 0.5) * (h - 52)) / 3),
          ),
        )
      : [front(x + 8, -h + 32, step - 16, h - 58, colour), knob(i % 2 ? x + 22 : x + step - 22, -h * 0.5)];
  });
  return withTops(
    [[-w / 2, -h + 3, w]],
    block(-w / 2, 0, w, h - 10, colour, 4),
    doors.flat(),
    cel(path`M${-w / 2},-14h${w}v14h${-w}z`, shade(colour, 0.45), { line: 3.5 }),
    cel(roundRect(-w / 2 - 6, -h, w + 12, 24, 8), '#FFF9EE', { shade: '#E6D2CE' }),
  );
}

/** A gas stove with an oven; two flames burn when it is on. */
export function stove({
  width: w = 150,
  height: h = 150,
  colour = '#F4F7FB',
  on = false,
}: UnitOptions & { on?: boolean } = {}): Drawing {
  const burner = (x: number) => {
    const flames = [-18, -6, 6, 18].map((dx) =>
      cel(path`M${x + dx - 5},${-h - 3}q0,-9 5,-17q5,8 5,17z`, C.blue, { line: 0, shade: '#4A7BE8' }),
    );
    return stack(on && flames, cel(roundRect(x - 28, -h - 8, 56, 9, 4), '#6E6486', { line: 3.5 }));
  };
  return withTops(
    [[-w * 0.42, -h - 6, w * 0.84]],
    block(-w / 2, 0, w, h - 6, colour, 6),
    [-0.32, -0.11, 0.1].map((x) => knob(x * w, -h + 33, '#6E6486')),
    fill(roundRect(w * 0.22, -h + 25, w * 0.18, 16, 4), '#3F5A78'),
    pane(-w * 0.38, -h + 66, w * 0.76, h - 94, '#8A7A9E', 10),
    handle(0, -h + 57, w * 0.6, STEEL),
    cel(roundRect(-w / 2 - 4, -h, w + 8, 18, 7), STEEL),
    burner(-w * 0.24),
    burner(w * 0.24),
  );
}

/** An extractor hood; origin in the middle of its lower edge. */
export function hood({ width: w = 160, height = 130, colour = STEEL }: UnitOptions = {}): Drawing {
  return stack(
    cel(path`M-26,${-height}h52v${height - 60}h-52z`, colour),
    cel(path`M-34,-66h68L${w / 2},-20H${-w / 2}z`, colour),
    cel(roundRect(-w / 2 - 4, -24, w + 8, 24, 6), light(colour, 0.4)),
    knob(-14, -12, C.red),
    knob(12, -12, C.green),
  );
}

/** A sink with its tap, set into a work top: origin in the middle of the top's surface. */
export function sink({ width: w = 120, colour = STEEL }: UnitOptions = {}): Drawing {
  const tap = 'M0,-2V-46q0,-20 20,-20q18,0 18,20v6';
  return stack(
    rod(tap, colour),
    knob(-18, -8, C.red),
    cel(roundRect(-w / 2, -5, w, 15, 7), light(colour, 0.35), { line: 3.5 }),
  );
}

/** A rail with things that hang from it; origin in the middle of the rail. */
export function hooks(things: Drawing[], width = 200): Drawing {
  const step = width / Math.max(1, things.length);
  return stack(
    rod(path`M${-width / 2},0h${width}`, STEEL, 6),
    things.map((thing, i) => {
      const x = -width / 2 + step * (i + 0.5);
      return stack(at(thing, x - thing.x - thing.width / 2, 10 - thing.y), line(path`M${x},2v12`, INK, 5));
    }),
  );
}

/** A plate seen from the front, for racks and walls; origin in its middle. */
export function plate(size = 60, colour: string = C.blue): Drawing {
  const r = size / 2;
  return stack(
    cel(ellipse(0, 0, r), WHITE_WARE),
    line(ellipse(0, 0, r * 0.72), colour, 4),
    fill(ellipse(0, 0, r * 0.26), colour, { opacity: 0.5 }),
  );
}
