/** Measures what an icon really paints, so that a prop's box ends where the thing ends. */
import { type Box, EMPTY, grow, intersection, type Matrix, pathBox, union } from '../box.ts';

/**
 * Reads SVG text into a small tree, then walks it with the transform gathered so far and joins the
 * boxes of what is painted. Ids are collected before the walk, because `use` and `clip-path` may
 * point to elements that come later. Each visit returns a box already in outer coordinates, so
 * parents only need to join or cut them.
 */
interface Element {
  tag: string;
  attributes: Record<string, string>;
  children: Element[];
}

/**
 * Skipped where they stand in the tree; a `use` that points to one is still measured.
 */
const UNPAINTED = new Set(['defs', 'clipPath', 'mask', 'symbol', 'linearGradient', 'radialGradient', 'filter']);
const SAME: Matrix = [1, 0, 0, 1, 0, 0];

function parse(svg: string): Element {
  const root: Element = { tag: 'g', attributes: {}, children: [] };
  const open = [root];
  for (const [, closing, tag = '', text = '', single] of svg.matchAll(
    /<(\/?)([\w:]+)((?:\s+[\w:-]+="[^"]*")*)\s*(\/?)>/g,
  )) {
    // The root stays open, so a surplus closing tag cannot empty the stack.
    if (closing) {
      if (open.length > 1) open.pop();
      continue;
    }
    const attributes = Object.fromEntries(
      [...text.matchAll(/([\w:-]+)="([^"]*)"/g)].map(([, key, value]) => [key, value]),
    );
    const element: Element = { tag, attributes, children: [] };
    open.at(-1)?.children.push(element);
    if (!single) open.push(element);
  }
  return root;
}

/**
 * The result applies `k` first, then `m`: moving by 10 times scaling by 2 takes x = 1 to 12.
 */
function times(m: Matrix, k: Matrix): Matrix {
  const [a, b, c, d, e, f] = m;
  const [p, q, r, s, t, u] = k;
  return [a * p + c * q, b * p + d * q, a * r + c * s, b * r + d * s, a * t + c * u + e, b * t + d * u + f];
}

function transformOf(text = ''): Matrix {
  let matrix = SAME;
  for (const [, kind, list = ''] of text.matchAll(/(\w+)\(([^)]*)\)/g)) {
    const [a = 0, b = 0, c = 0, d = 0, e = 0, f = 0] = list
      .split(/[\s,]+/)
      .filter(Boolean)
      .map(Number);
    const turn = (a * Math.PI) / 180;
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    if (kind === 'matrix') matrix = times(matrix, [a, b, c, d, e, f]);
    else if (kind === 'translate') matrix = times(matrix, [1, 0, 0, 1, a, b]);
    else if (kind === 'scale') matrix = times(matrix, [a, 0, 0, b || a, 0, 0]);
    else if (kind === 'rotate') {
      // `b` and `c` are the centre of the turn; left out, they are 0 and the shift vanishes.
      matrix = times(matrix, [cos, sin, -sin, cos, b - b * cos + c * sin, c - b * sin - c * cos]);
    }
  }
  return matrix;
}

function outlineOf({ tag, attributes }: Element): string | undefined {
  const value = (name: string) => Number(attributes[name] ?? 0);
  if (tag === 'path') return attributes.d;
  if (tag === 'circle' || tag === 'ellipse') {
    const rx = value(tag === 'circle' ? 'r' : 'rx');
    const ry = value(tag === 'circle' ? 'r' : 'ry');
    // Two half arcs from the leftmost point, since one arc cannot end where it starts.
    return `M${value('cx') - rx} ${value('cy')}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;
  }
  if (tag === 'rect') return `M${value('x')} ${value('y')}h${value('width')}v${value('height')}h${-value('width')}z`;
  return undefined;
}

/** The box around everything that the SVG text paints, in its own units or after `matrix`; clips and transforms count. */
export function measure(svg: string, matrix = SAME): Box {
  const root = parse(svg);
  const byId = new Map<string, Element>();
  const collect = (element: Element) => {
    if (element.attributes.id) byId.set(element.attributes.id, element);
    element.children.forEach(collect);
  };
  collect(root);
  // Takes both forms of reference: `#a` and `url(#a)` give `a`.
  const target = (reference = '') => byId.get(reference.replace(/^url\(|[#)]/g, ''));

  const visit = (element: Element, outer: Matrix, direct: boolean): Box => {
    if (direct && UNPAINTED.has(element.tag)) return EMPTY;
    const { attributes, children } = element;
    const matrix = times(outer, transformOf(attributes.transform));
    let box = union(children.map((child) => visit(child, matrix, true)));
    const outline = outlineOf(element);
    if (outline) {
      const stroke = attributes.stroke && attributes.stroke !== 'none' ? Number(attributes['stroke-width'] ?? 1) : 0;
      // Half the stroke lies outside the path, scaled like the shape: width 4 at scale 2 adds 4.
      if (stroke || attributes.fill !== 'none')
        box = grow(pathBox(outline, matrix), (stroke / 2) * Math.hypot(matrix[0], matrix[1]));
    }
    if (element.tag === 'use') {
      const used = target(attributes.href ?? attributes['xlink:href']);
      if (used)
        box = visit(used, times(matrix, [1, 0, 0, 1, Number(attributes.x ?? 0), Number(attributes.y ?? 0)]), false);
    }
    const clip = target(attributes['clip-path']);
    // The clip is measured under the element's own matrix. Its children are visited rather than
    // the `clipPath` itself, which would count as unpainted.
    return clip ? intersection(box, union(clip.children.map((child) => visit(child, matrix, true)))) : box;
  };
  return visit(root, matrix, true);
}
