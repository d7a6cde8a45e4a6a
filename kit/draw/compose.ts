/** Putting drawings together: place, stack, line up, cut, and write the finished SVG text. */
import type { Top, Tops } from '../../src/engine/tops.ts';
import { type Box, intersection, type Matrix, pathBox, transformBox, union } from './box.ts';
import type { Drawing } from './drawing.ts';
import { idOf, n, OUTLINE } from './shape.ts';

/** What a list of parts may hold: `condition && part` leaves the part out. */
export type Part = Drawing | false | '' | null | undefined;

export const NOTHING: Drawing = { svg: '', x: 0, y: 0, width: 0, height: 0 };

function boxOf({ x, y, width, height }: Box): Box {
  return { x, y, width, height };
}

export interface Placing {
  /** Size factor. Outlines scale too, so stay within a third; ask for the right size instead. */
  scale?: number;
  /** Degrees, clockwise, around the drawing's origin. */
  turn?: number;
  /** Mirrored left to right. */
  flip?: boolean;
  /** 0 to 1; 1 when left out. */
  opacity?: number;
}

/** The drawing moved so that its origin lies at (x, y). */
export function at(drawing: Drawing, x: number, y: number, placing: Placing = {}): Drawing {
  const { scale = 1, turn = 0, flip = false, opacity = 1 } = placing;
  if (!drawing.svg) return drawing;
  const angle = (turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle) * scale, Math.sin(angle) * scale];
  const matrix: Matrix = flip ? [-cos, -sin, -sin, cos, x, y] : [cos, sin, -sin, cos, x, y];
  const size = Math.round(scale * 1000) / 1000;
  const steps = [
    (x || y) && `translate(${n(x)} ${n(y)})`,
    turn && `rotate(${n(turn)})`,
    flip ? `scale(${-size} ${size})` : size !== 1 && `scale(${size})`,
  ].filter(Boolean);
  const transform = steps.length ? ` transform="${steps.join(' ')}"` : '';
  const alpha = opacity < 1 ? ` opacity="${opacity}"` : '';
  return {
    svg: transform || alpha ? `<g${transform}${alpha}>${drawing.svg}</g>` : drawing.svg,
    ...transformBox(drawing, matrix),
    ...(drawing.tops && { tops: movedTops(drawing.tops, matrix, scale) }),
  };
}

const edges = ({ tops }: Drawing): Pick<Drawing, 'tops'> => (tops ? { tops } : {});

/** Edges stay level, however a thing is turned. */
function movedTops(tops: Tops, [a, b, c, d, e, f]: Matrix, scale: number): Tops {
  const moved = ([x, y, width, depth]: Top): Top => {
    const [mx, my] = [x + width / 2, y];
    const left = a * mx + c * my + e - (width * scale) / 2;
    const height = b * mx + d * my + f;
    return depth ? [left, height, width * scale, depth * scale] : [left, height, width * scale];
  };
  return Object.fromEntries(Object.entries(tops).map(([name, all]) => [name, all.map(moved)]));
}

/**
 * A drawing on which things stand at these upper edges, from above: `withTops([[-60, -90, 120]], seat, back)` is a stack whose
 * seat can be sat on. What has none is stood upon at its highest edge.
 */
export const withTops = (tops: readonly Top[], ...parts: Nested[]): Drawing => ({
  ...stack(...parts),
  tops: { '': tops },
});

/** The edges of a drawing on which things stand. */
export const topsOf = ({ tops, x, y, width }: Drawing): readonly Top[] =>
  tops?.[''] ?? [[x + width * 0.06, y + OUTLINE / 2, width * 0.88]];

/** Gives a part of a scene of your own a name, so that things can be put on it: `named('bench', at(bench(), 300, 640))`. */
export const named = (name: string, drawing: Drawing): Drawing => ({
  ...drawing,
  tops: { ...drawing.tops, [name]: topsOf(drawing) },
});

/** Parts in lists, as deep as they come. */
export type Nested = Part | readonly Nested[];

/** Drawings on each other, the first at the back; all keep their places around the common origin. */
export function stack(...parts: Nested[]): Drawing {
  const drawings = parts.flat(Number.POSITIVE_INFINITY as 9).filter((part): part is Drawing => Boolean(part));
  const named = drawings.flatMap(({ tops = {} }) => Object.entries(tops));
  return {
    svg: drawings.map((drawing) => drawing.svg).join(''),
    ...union(drawings),
    // What was drawn first is what the others stand on.
    ...(named.length && { tops: Object.fromEntries(named.reverse()) }),
  };
}

/** Drawings side by side from left to right, standing on one line; the origin is the middle of that line. */
export function row(drawings: Drawing[], gap = 10): Drawing {
  const width = drawings.reduce((sum, drawing) => sum + drawing.width, gap * (drawings.length - 1));
  let left = -width / 2;
  return stack(
    drawings.map((drawing) => {
      const placed = at(drawing, left - drawing.x, -drawing.y - drawing.height);
      left += drawing.width + gap;
      return placed;
    }),
  );
}

/** The same drawing with another origin: (x, y) of the old coordinates becomes (0, 0). */
export function pivot(drawing: Drawing, x: number, y: number): Drawing {
  return at(drawing, -x, -y);
}

/** The drawing with its origin in the middle of its foot: put it on a floor, a table or a shelf, and both outlines meet. */
export function onFeet(drawing: Drawing): Drawing {
  return pivot(drawing, drawing.x + drawing.width / 2, drawing.y + drawing.height - OUTLINE);
}

/** The drawing with its origin in its middle. */
export function centred(drawing: Drawing): Drawing {
  return pivot(drawing, drawing.x + drawing.width / 2, drawing.y + drawing.height / 2);
}

/** Only what lies inside the path. */
export function clipTo(drawing: Drawing, path: string): Drawing {
  const id = idOf(path);
  const svg = `<clipPath id="${id}"><path d="${path}"/></clipPath><g clip-path="url(#${id})">${drawing.svg}</g>`;
  return { svg, ...intersection(boxOf(drawing), pathBox(path)), ...edges(drawing) };
}

/** Everything but what lies inside the closed paths: holes to see through. */
export function cutOut(drawing: Drawing, holes: string): Drawing {
  const { x, y, width, height } = drawing;
  const around = `M${n(x - 9)},${n(y - 9)}h${n(width + 18)}v${n(height + 18)}h${n(-width - 18)}z${holes}`;
  const id = idOf(`out${around}`);
  const svg = `<clipPath id="${id}"><path d="${around}" clip-rule="evenodd"/></clipPath><g clip-path="url(#${id})">${drawing.svg}</g>`;
  return { ...drawing, svg };
}

/** The same picture with a box that is said, not measured: a frame that must keep its size, an empty margin. */
export function framed(drawing: Drawing, x: number, y: number, width: number, height: number): Drawing {
  return { svg: drawing.svg, x, y, width, height, ...edges(drawing) };
}

/** The complete SVG text of a drawing's box, `scale` pixels to a unit. */
export function toSvg(drawing: Drawing, scale = 1): string {
  const { x, y, width, height, svg } = drawing;
  const pixels = (length: number) => Math.max(1, Math.ceil(length * scale - 1e-6));
  const [w, h] = [pixels(width), pixels(height)];
  const view = [x, y, w / scale, h / scale].map((value) => Math.round(value * 1000) / 1000).join(' ');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="${view}">${svg}</svg>`;
}

/** Many things in rows, the lowest row first and in front: `pile((i) => prop('bubble-tea', 46), [5, 4, 3], 40, 34)`. Origin in the middle. */
export function pile(make: (i: number) => Drawing, rows: readonly number[], dx: number, dy: number): Drawing {
  const firsts = rows.map((_, row) => rows.slice(0, row).reduce((sum, count) => sum + count, 0));
  const lines = rows.map((count, row) =>
    Array.from({ length: count }, (_, i) =>
      at(make((firsts[row] ?? 0) + i), (i - (count - 1) / 2) * dx, ((rows.length - 1) / 2 - row) * dy),
    ),
  );
  return stack(lines.reverse());
}
