/** Shapes of the sticker look: outlines of paths, the cel rule, plain fills, lines, gradients, ground shadows. */
import { grow, pathBox } from './box.ts';
import { INK, shade } from './colour.ts';
import type { Drawing } from './drawing.ts';

/** Visible width of the common outline; it never scales with the thing. */
export const OUTLINE = 4.5;

/** A number as SVG text: a tenth of a unit is fine enough for everything that is baked. */
export function n(value: number): string {
  return String(Math.round(value * 10) / 10 || 0);
}

/** Path text with its numbers rounded: path`M${x},${y}h${width}`. Texts go in as they are. */
export function path(texts: TemplateStringsArray, ...values: (number | string)[]): string {
  const written = (value: number | string = '') => (typeof value === 'string' ? value : n(value));
  return texts.reduce((all, text, i) => all + written(values[i - 1]) + text);
}

/** An id made from what it stands for: equal definitions share one id, so a recipe always gives the same text. */
export function idOf(content: string): string {
  let [a, b] = [0xdeadbeef, 0x41c6ce57];
  for (let i = 0; i < content.length; i++) {
    const code = content.charCodeAt(i);
    a = Math.imul(a ^ code, 2654435761);
    b = Math.imul(b ^ code, 1597334677);
  }
  a = Math.imul(a ^ (a >>> 16), 2246822507) ^ Math.imul(b ^ (b >>> 13), 3266489909);
  b = Math.imul(b ^ (b >>> 16), 2246822507) ^ Math.imul(a ^ (a >>> 13), 3266489909);
  return `i${(4294967296 * (2097151 & b) + (a >>> 0)).toString(36)}`;
}

/** Path of a rectangle with round corners, from its upper left corner. */
export function roundRect(x: number, y: number, width: number, height: number, radius = 8): string {
  const r = Math.max(0, Math.min(radius, width / 2, height / 2));
  const [w, h] = [n(width - 2 * r), n(height - 2 * r)];
  const q = n(r);
  return `M${n(x + r)},${n(y)}h${w}q${q},0 ${q},${q}v${h}q0,${q} -${q},${q}h-${w}q-${q},0 -${q},-${q}v-${h}q0,-${q} ${q},-${q}z`;
}

/** Path of an ellipse (or circle) around its middle. */
export function ellipse(x: number, y: number, rx: number, ry = rx): string {
  const [a, b, d] = [n(rx), n(ry), n(2 * rx)];
  return `M${n(x - rx)},${n(y)}a${a},${b} 0 1 0 ${d},0a${a},${b} 0 1 0 -${d},0z`;
}

/** Path through corners; closed. */
export function polygon(...points: [x: number, y: number][]): string {
  return `M${points.map(([x, y]) => `${n(x)},${n(y)}`).join('L')}z`;
}

/** A colour that runs; made by `gradient`, taken wherever a shape is filled. */
export interface Gradient {
  id: string;
  svg: string;
}
export type Paint = string | Gradient;
/** A colour, or a colour with its opacity from 0 to 1. */
export type GradientStop = string | [colour: string, opacity: number];
export interface GradientOptions {
  /** 'down' when left out; 'out' runs from the middle to the rim. */
  way?: 'down' | 'right' | 'diagonal' | 'out';
  /** Where the last stop is reached, as a share of the shape; 1 when left out. */
  end?: number;
  /** Where each stop lies, from 0 to 1; spread evenly when left out. */
  at?: number[];
}

/** A gradient over the box of whatever shape it fills. */
export function gradient(stops: GradientStop[], { way = 'down', end = 1, at = [] }: GradientOptions = {}): Gradient {
  const inner = stops
    .map((stop, i) => {
      const [colour, opacity] = typeof stop === 'string' ? [stop, 1] : stop;
      const offset = Math.round((at[i] ?? (i / Math.max(1, stops.length - 1)) * end) * 1000) / 1000;
      return `<stop offset="${offset}" stop-color="${colour}"${opacity < 1 ? ` stop-opacity="${opacity}"` : ''}/>`;
    })
    .join('');
  const id = idOf(way + inner);
  const ends = { down: 'x2="0" y2="1"', right: 'x2="1" y2="0"', diagonal: 'x2="1" y2="1"' };
  const svg =
    way === 'out'
      ? `<radialGradient id="${id}">${inner}</radialGradient>`
      : `<linearGradient id="${id}" x1="0" y1="0" ${ends[way]}>${inner}</linearGradient>`;
  return { id, svg };
}

function paint(value: Paint): { defs: string; fill: string } {
  return typeof value === 'string'
    ? { defs: '', fill: value }
    : { defs: `<defs>${value.svg}</defs>`, fill: `url(#${value.id})` };
}

export interface FillOptions {
  /** 0 to 1; 1 when left out. */
  opacity?: number;
  /** 'multiply' colours what lies below, as light does; 'color-dodge' takes darkness away and leaves ink dark. */
  blend?: 'multiply' | 'screen' | 'color-dodge';
}

/** A flat or gradient fill without outline. */
export function fill(path: string, colour: Paint, { opacity = 1, blend }: FillOptions = {}): Drawing {
  const { defs, fill } = paint(colour);
  const mode = blend ? ` style="mix-blend-mode:${blend}"` : '';
  return { svg: `${defs}<path d="${path}" fill="${fill}"${opacityOf(opacity)}${mode}/>`, ...pathBox(path) };
}

export interface LineOptions extends Pick<FillOptions, 'opacity'> {
  /** Lengths of dashes and gaps: '18 14'. */
  dash?: string;
}

/** A line with round ends along a path. */
export function line(path: string, colour = INK, width = 4, { opacity = 1, dash }: LineOptions = {}): Drawing {
  const dashes = dash ? ` stroke-dasharray="${dash}"` : '';
  const svg = `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${n(width)}" stroke-linecap="round" stroke-linejoin="round"${dashes}${opacityOf(opacity)}/>`;
  return { svg, ...grow(pathBox(path), width / 2) };
}

/** A rod, a pipe, a rope: a thick line with an outline, whose visible width is `line`. */
export function rod(path: string, colour: string, width = 10, { line: edge = OUTLINE } = {}): Drawing {
  const outline = line(path, INK, width + edge * 2);
  return { ...outline, svg: outline.svg + line(path, colour, width).svg };
}

function opacityOf(opacity: number): string {
  return opacity < 1 ? ` opacity="${Math.round(opacity * 1000) / 1000}"` : '';
}

export interface CelOptions {
  /** Visible outline width; 0 for none. */
  line?: number;
  ink?: string;
  /** Shade tone; the colour toward violet when left out. */
  shade?: string;
  /** How far the base colour moves off the shade; chosen by the size when left out. */
  shift?: [dx: number, dy: number];
  /** Drawn on the base colour, cut at the shape: folds, dots, a collar. */
  inside?: Drawing;
}

function shiftFor(width: number, height: number): [number, number] {
  const small = Math.min(width, height);
  if (small < 16) return [-2, -2];
  if (small < 45) return [-3, -3];
  return small > 240 ? [-10, -5] : [-7, -5];
}

/** The look of every solid thing: ink outline outside, shade tone, base colour moved to the light and cut at the shape. */
export function cel(path: string, colour: string, options: CelOptions = {}): Drawing {
  const box = pathBox(path);
  const { line: width = OUTLINE, ink = INK, inside } = options;
  const dark = options.shade ?? shade(colour);
  const [dx, dy] = options.shift ?? shiftFor(box.width, box.height);
  const id = idOf(path);
  const outline = width
    ? ` stroke="${ink}" stroke-width="${n(width * 2)}" stroke-linejoin="round" stroke-linecap="round"`
    : '';
  const base = `<path d="${path}" fill="${colour}" stroke="${colour}" transform="translate(${n(dx)} ${n(dy)})"/>`;
  const svg = `<clipPath id="${id}"><path d="${path}"/></clipPath><path d="${path}" fill="${dark}"${outline}/><g clip-path="url(#${id})"><path d="${path}" fill="${dark}"/>${base}${inside?.svg ?? ''}</g>`;
  return { svg, ...grow(box, width) };
}

/** The flat shadow under everything that stands on a floor, around the middle of its feet. */
export function groundShadow(width: number, height = Math.max(8, width * 0.14)): Drawing {
  return fill(ellipse(0, 0, width / 2, height / 2), INK, { opacity: 0.22 });
}
