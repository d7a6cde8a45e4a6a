/** What all parts of the shell share: tones derived from a colour, the ink rim, and room around a face that stretches. */
import type { Borders } from '../../src/engine/art.ts';
import { C, INK, mix } from '../draw/colour.ts';
import { clipTo, framed, stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { fill, roundRect } from '../draw/shape.ts';
import type { NineSliced } from '../recipes.ts';

/**
 * The shell's stretching pictures are this much larger than their painted face on each side: room for the ink rim
 * and the shadow. So a face of 200 × 90 is a picture of 224 × 114 with the same middle.
 */
export const BLEED = 12;

/** A rectangle around the origin with round corners. */
export function plate(width: number, height: number, radius: number, dx = 0, dy = 0): string {
  return roundRect(dx - width / 2, dy - height / 2, width, height, radius);
}

/** Dark tones that stay as clean as the colour itself: a mix with violet would turn green and yellow muddy. */
const DEEP: Record<string, string> = {
  [C.orange]: '#DB6420',
  [C.green]: '#35963C',
  [C.blue]: '#2478C6',
  [C.red]: '#CC3354',
  [C.purple]: '#6D49C9',
  [C.yellow]: '#E88E26',
  [C.pink]: '#DA4E88',
  [C.teal]: '#1D8791',
  [C.grey]: '#8A7DA2',
  '#FFFFFF': '#CDBFDD',
};

/** The dark tone of a button's or frame's colour: lips, edges, folds. */
export function deep(colour: string): string {
  return DEEP[colour] ?? mix(colour, '#7A1F5C', 0.34);
}

/** Outline of letters and signs that stand on a face of this colour. */
export function letterInk(colour: string): string {
  return mix(deep(colour), INK, 0.45);
}

export interface RimOptions {
  /** Visible width of the ink. */
  line?: number;
  /** How far the shadow shows below the ink; 0 for none. */
  shadow?: number;
}

/** Ink around a face, and the flat shadow that it throws. */
export function rim(width: number, height: number, radius: number, { line = 5, shadow = 6 }: RimOptions = {}): Drawing {
  const [w, h, r] = [width + 2 * line, height + 2 * line, radius + line];
  return stack(shadow > 0 && fill(plate(w, h, r, 0, shadow), INK, { opacity: 0.25 }), fill(plate(w, h, r), INK));
}

/** Only what lies on a plate. */
export function onPlate(drawing: Drawing, width: number, height: number, radius: number): Drawing {
  return clipTo(drawing, plate(width, height, radius));
}

function bordersOf(corners: number | Borders): Borders {
  return typeof corners === 'number' ? { left: corners, top: corners, right: corners, bottom: corners } : corners;
}

/** A picture that stretches and is exactly as large as what is painted, ink included. */
export function exact(drawing: Drawing, width: number, height: number, corners: number | Borders): NineSliced {
  return { drawing: framed(drawing, -width / 2, -height / 2, width, height), borders: bordersOf(corners) };
}

/** Corners of a bar with round ends. */
export function roundEnds(height: number): Borders {
  const [side, edge] = [Math.ceil(height / 2) + 1, Math.floor(height / 2) - 1];
  return { left: side, top: edge, right: side, bottom: edge };
}

/** A face of this size that stretches. Corners are measured from the face's edge and keep their size. */
export function stretching(drawing: Drawing, width: number, height: number, corners: number | Borders): NineSliced {
  const own = bordersOf(corners);
  const [w, h] = [width + 2 * BLEED, height + 2 * BLEED];
  return {
    drawing: framed(drawing, -w / 2, -h / 2, w, h),
    borders: {
      left: own.left + BLEED,
      top: own.top + BLEED,
      right: own.right + BLEED,
      bottom: own.bottom + BLEED,
    },
  };
}
