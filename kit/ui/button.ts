/** Buttons: a coloured face on a dark lip, onto which it sinks while a finger is on it. */
import { C, light } from '../draw/colour.ts';
import { stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { fill, roundRect } from '../draw/shape.ts';
import { deep, onPlate, plate, rim } from './frame.ts';

/** Colours of the shell's buttons by name; white ones give no hint which of them is right. */
export const BUTTONS = { ...C, white: '#FFFFFF' } as const;

/** Visible height of the lip below the face. */
const LIP = 9;

function radiusOf(width: number, height: number): number {
  return Math.min(26, height * 0.36, width * 0.36);
}

/** What a button's face rests on: ink, shadow and lip. */
export function buttonBase(width: number, height: number, colour: string, shadow = 6): Drawing {
  const radius = radiusOf(width, height);
  return stack(rim(width, height, radius, { shadow }), fill(plate(width, height, radius), deep(colour)));
}

/** The part that moves down by 5 when it is pressed. */
export function buttonFace(width: number, height: number, colour: string): Drawing {
  const radius = radiusOf(width, height);
  const [h, top] = [height - LIP, -height / 2];
  const face = plate(width, h, radius, 0, -LIP / 2);
  if (colour === BUTTONS.white) return fill(face, colour);
  const shine = plate(width, h * 0.5, radius * 0.8, 0, top + h * 0.25);
  // A long glint and a dot after it.
  const [left, right] = [radius * 0.65 - width / 2, width / 2 - radius * 0.65];
  const gloss = roundRect(left, top + 6, right - left - 13, 6, 3) + roundRect(right - 8, top + 6, 8, 6, 3);
  return stack(
    fill(face, colour),
    onPlate(fill(shine, light(colour, 0.3), { opacity: 0.55 }), width, height, radius),
    fill(gloss, '#FFFFFF', { opacity: 0.65 }),
  );
}

/** A whole button at rest. */
export function button(width: number, height: number, colour: string, shadow?: number): Drawing {
  return stack(buttonBase(width, height, colour, shadow), buttonFace(width, height, colour));
}
