/** Small parts that most furniture shares: feet, knobs, doors, drawers. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  light,
  line,
  path,
  roundRect,
  shade,
  stack,
  WOOD,
} from '../../draw/index.ts';

export const BRASS = '#FFD95E';
export const WHITE_WARE = '#FBFAFF';
export const STEEL = '#C9D3E2';

/** A board or block from its lower left corner: x, foot, width, height. */
export function block(x: number, foot: number, width: number, height: number, colour: string, radius = 8): Drawing {
  return cel(roundRect(x, foot - height, width, height, radius), colour);
}

/** Two short feet under a piece of furniture. */
export function feet(width: number, height = 18, colour: string = WOOD.dark): Drawing {
  return stack(block(-width / 2 + 22, 0, 24, height, colour, 5), block(width / 2 - 46, 0, 24, height, colour, 5));
}

/** A flat front (door, drawer) set into a body: one tone lighter, with a soft line. */
export function front(x: number, y: number, width: number, height: number, colour: string, radius = 7): Drawing {
  const shape = roundRect(x, y, width, height, radius);
  return stack(fill(shape, light(colour, 0.22)), line(shape, shade(colour, 0.5), 3.5));
}

export function knob(x: number, y: number, colour = BRASS): Drawing {
  return cel(ellipse(x, y, 6.5), colour, { line: 3 });
}

export function handle(x: number, y: number, width = 30, colour = BRASS): Drawing {
  return cel(roundRect(x - width / 2, y - 4.5, width, 9, 4.5), colour, { line: 3 });
}

/** An upright handle, as on a refrigerator or a glass door. */
export function bar(x: number, y: number, height = 64, colour = STEEL): Drawing {
  return cel(roundRect(x - 5, y - height / 2, 10, height, 5), colour, { line: 3.5 });
}

/** Two slanting glints on glass, cut by the caller's shape. */
export function glint(x: number, y: number, width: number, height: number): Drawing {
  const slant = (from: number, to: number) =>
    path`M${x + width * from},${y + height}L${x + width * (from + 0.42)},${y}h${width * (to - from)}L${x + width * to},${y + height}z`;
  return fill(slant(0.05, 0.22) + slant(0.3, 0.36), '#FFFFFF', { opacity: 0.35 });
}

/** A pane of glass with its glints. */
export function pane(x: number, y: number, width: number, height: number, colour = '#BFEBFF', radius = 8): Drawing {
  const shape = roundRect(x, y, width, height, radius);
  return cel(shape, colour, { line: 3.5, shade: '#8CCBEC', inside: glint(x, y, width, height) });
}

/** A cushion; origin in its middle. */
export function cushion(size: number, colour: string = C.yellow, turn = 0): Drawing {
  const s = size / 2;
  const shape = path`M${-s},${-s}Q0,${-s * 0.76} ${s},${-s}Q${s * 0.76},0 ${s},${s}Q0,${s * 0.76} ${-s},${s}Q${-s * 0.76},0 ${-s},${-s}z`;
  const dot = (x: number, y: number, r: number) => ellipse(x * s, y * s, r * s);
  const dots =
    dot(0, 0, 0.2) + dot(-0.46, -0.42, 0.11) + dot(0.46, 0.42, 0.11) + dot(0.46, -0.42, 0.11) + dot(-0.46, 0.42, 0.11);
  return at(cel(shape, colour, { inside: fill(dots, '#FFFFFF', { opacity: 0.65 }) }), 0, 0, { turn });
}

/** A striped awning that slopes toward the viewer; origin in the middle of its upper edge. */
export function awning(width: number, colour: string = C.red, second = '#FFF9EE', height = 62): Drawing {
  const count = Math.max(5, Math.round(width / 46) | 1);
  const low = width / count;
  const high = low * 0.88;
  const strip = (i: number) => {
    const [a, b] = [(i - count / 2) * high, (i - count / 2) * low];
    const shape = path`M${a},0h${high}L${b + low},${height}v12q${-low / 2},20 ${-low},0v-12z`;
    return cel(shape, i % 2 ? second : colour, { line: 4, shift: [0, -8] });
  };
  return stack(Array.from({ length: count }, (_, i) => strip(i)));
}
