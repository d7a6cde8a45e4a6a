/** Works on whatever a drawing covers: its silhouette, a white rim around it, marks that stay on its surface. */
import { type Box, grow } from './box.ts';
import type { Drawing } from './drawing.ts';
import { idOf, n, OUTLINE } from './shape.ts';

/** Filter region in the drawing's own units, a little larger than its box. */
function region(box: Box, margin: number): string {
  const { x, y, width, height } = grow(box, margin);
  return `x="${n(x)}" y="${n(y)}" width="${n(width)}" height="${n(height)}"`;
}

function filtered(drawing: Drawing, steps: string, margin = 0): string {
  const area = region(drawing, margin + 2);
  const id = idOf(area + steps);
  return `<filter id="${id}" filterUnits="userSpaceOnUse" color-interpolation-filters="sRGB" ${area}>${steps}</filter><g filter="url(#${id})">${drawing.svg}</g>`;
}

function channel(colour: string, i: number): number {
  return Math.round((Number.parseInt(colour.slice(1 + 2 * i, 3 + 2 * i), 16) / 255) * 1000) / 1000;
}

function flood(colour: string, of = ''): string {
  const [r, g, b] = [0, 1, 2].map((i) => channel(colour, i));
  return `<feColorMatrix${of && ` in="${of}"`} values="0 0 0 0 ${r} 0 0 0 0 ${g} 0 0 0 0 ${b} 0 0 0 1 0"/>`;
}

/** The drawing's shape in one colour: what is still to be found, what hides in the dark. */
export function silhouette(drawing: Drawing, colour = '#A89684'): Drawing {
  return { ...drawing, svg: filtered(drawing, flood(colour)) };
}

/** The drawing in other light: every colour becomes its brightness in the given one. Ink stays dark. */
export function dyed(drawing: Drawing, colour: string): Drawing {
  const rows = [0, 1, 2].map((i) => {
    const share = channel(colour, i);
    return `${n3(0.36 * share)} ${n3(0.62 * share)} ${n3(0.2 * share)} 0 ${n3(0.06 * share)}`;
  });
  return { ...drawing, svg: filtered(drawing, `<feColorMatrix values="${rows.join(' ')} 0 0 0 1 0"/>`) };
}

/** The drawing in other light: its colours multiplied by `tint`, then `veil` over them with its opacity. Alone or in a scene, it looks the same. */
export function graded(drawing: Drawing, tint: string, veil: string, opacity = 0): Drawing {
  const rows = [0, 1, 2].map((i) => {
    const row: (number | string)[] = [0, 0, 0, 0, n3(channel(veil, i) * opacity)];
    row[i] = n3(channel(tint, i) * (1 - opacity));
    return row.join(' ');
  });
  return { ...drawing, svg: filtered(drawing, `<feColorMatrix values="${rows.join(' ')} 0 0 0 1 0"/>`) };
}

function n3(value: number): number {
  return Math.round(value * 1000) / 1000;
}

/** The drawing on a white (or other) line that runs around all of it; for props alone, `prop(…, { rim: true })` is cheaper. */
export function rimmed(drawing: Drawing, width = 6.5, colour = '#FFFFFF'): Drawing {
  const thick = `<feGaussianBlur stdDeviation="${n(width * 0.62)}"/><feComponentTransfer><feFuncA type="linear" slope="14" intercept="-0.75"/></feComponentTransfer>`;
  const wide = grow(drawing, width);
  return { svg: filtered(drawing, flood(colour) + thick, width * 1.5) + drawing.svg, ...wide };
}

/** Only a line around the drawing's shape, and a breath of its colour inside, or nothing (`filled` 0, as over a drawing): where something belongs. */
export function traced(drawing: Drawing, colour = '#FFFFFF', width = 5, filled = 0.28): Drawing {
  const ring = `<feGaussianBlur stdDeviation="${n(width * 0.62)}"/><feComponentTransfer><feFuncA type="linear" slope="14" intercept="-0.75"/></feComponentTransfer><feComposite in2="SourceAlpha" operator="out"/>`;
  const inside = `<g opacity="${filled}">${silhouette(drawing, colour).svg}</g>`;
  return { svg: inside + filtered(drawing, flood(colour) + ring, width * 1.5), ...grow(drawing, width) };
}

/** Pictures, and with each what its place looks like while it is empty: '3' and '3place'. */
export const withPlaces = (
  things: Readonly<Record<string, Drawing>>,
  look: (thing: Drawing) => Drawing = traced,
): Record<string, Drawing> =>
  Object.fromEntries(
    Object.entries(things).flatMap(([name, thing]) => [
      [name, thing],
      [`${name}place`, look(thing)],
    ]),
  );

/** Something lying on all upper edges of a drawing: snow, dust, icing; `thick` units high. */
export function capped(drawing: Drawing, colour = '#FFFFFF', thick = 15, ink = '#7A76A8'): Drawing {
  const alpha = (slope: number, intercept: number, result: string) =>
    `<feComponentTransfer in="soft" result="${result}"><feFuncA type="linear" slope="${slope}" intercept="${intercept}"/></feComponentTransfer>`;
  const steps = [
    `<feOffset in="SourceAlpha" dy="${n(-thick * 0.55)}" result="up"/><feOffset in="SourceAlpha" dy="${n(thick * 0.45)}" result="low"/>`,
    `<feComposite in="up" in2="low" operator="out"/><feGaussianBlur stdDeviation="${n(thick * 0.2)}" result="soft"/>`,
    `${alpha(9, -0.9, 'wide')}${flood(ink, 'wide')}<feMerge result="below"><feMergeNode in="SourceGraphic"/><feMergeNode/></feMerge>`,
    `${alpha(9, -4.2, 'tight')}${flood(colour, 'tight')}<feMerge><feMergeNode in="below"/><feMergeNode/></feMerge>`,
  ].join('');
  const { x, y, width, height } = drawing;
  const room = thick * 0.55 + 4;
  return { svg: filtered(drawing, steps, thick), x: x - 4, y: y - room, width: width + 8, height: height + room };
}

export interface SurfaceOptions {
  /** How far the marks keep off the edge, so that the outline stays whole; the outline's width when left out. */
  inset?: number;
}

/** Draws marks on a drawing, cut where the drawing ends: dirt, cracks, a bandage, a pattern. */
export function onSurface(drawing: Drawing, marks: Drawing, { inset = OUTLINE }: SurfaceOptions = {}): Drawing {
  const id = idOf(drawing.svg);
  const area = region(drawing, 2);
  const shape = `<use href="#${id}"/>`;
  const filter = idOf(`${area}${inset}`);
  const solid = inset
    ? `<filter id="${filter}" filterUnits="userSpaceOnUse" ${area}><feMorphology operator="erode" radius="${n(inset)}"/></filter><g filter="url(#${filter})">${shape}</g>`
    : shape;
  const mask = `${id}m`;
  return {
    ...drawing,
    svg: `<defs><g id="${id}">${drawing.svg}</g></defs><mask id="${mask}" mask-type="alpha" maskUnits="userSpaceOnUse" ${area}>${solid}</mask>${shape}<g mask="url(#${mask})">${marks.svg}</g>`,
  };
}

/** The drawing only where `solid` covers the ground: light that was laid over a picture leaves its holes open. */
export function whereSolid(drawing: Drawing, solid: Drawing): Drawing {
  const id = `${idOf(solid.svg)}w`;
  const mask = `<mask id="${id}" mask-type="alpha" maskUnits="userSpaceOnUse" ${region(drawing, 2)}>${solid.svg}</mask>`;
  return { ...drawing, svg: `${mask}<g mask="url(#${id})">${drawing.svg}</g>` };
}

/** The drawing as crayons would have done it: its edges tremble, and paper shows between the strokes. */
export function crayoned(drawing: Drawing): Drawing {
  const { x, y, width, height } = drawing;
  const strokes = Array.from({ length: Math.ceil((width + height) / 14) }, (_, i) => {
    const from = n(x - height + i * 14);
    return `M${from},${n(y + height)}l${n(height)},${n(-height)}`;
  }).join('');
  const paper = {
    ...drawing,
    svg: `<path d="${strokes}" fill="none" stroke="#FFFFFF" stroke-width="3.4" opacity="0.45"/>`,
  };
  const hatched = onSurface(drawing, paper, { inset: 3 });
  const tremble =
    '<feTurbulence type="turbulence" baseFrequency="0.05" numOctaves="2" seed="4" result="noise"/><feDisplacementMap in="SourceGraphic" in2="noise" scale="8" xChannelSelector="R" yChannelSelector="G"/>';
  return { ...drawing, svg: filtered(hatched, tremble, 6) };
}
