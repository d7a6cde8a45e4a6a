/** White signs and small things as they stand on buttons. */
import type { Drawing } from '../draw/drawing.ts';
import { prop, sign } from '../draw/icon.ts';
import { words } from '../draw/lettering.ts';
import { letterInk } from './frame.ts';

/** A white sign whose rim fits a button of this colour. */
export function signOn(colour: string, icon: string, size: number): Drawing {
  return sign(icon, size, { ink: letterInk(colour), line: 4.5 });
}

/** A thing on a button or in a counter: a little thinner outlined than in a scene. */
export function thing(icon: string, size: number): Drawing {
  return prop(icon, size, { line: 4 });
}

/** Letters with an outline that is round at every corner. */
export function lettered(text: string, size: number, ink: string, line: number, colour = '#FFFFFF'): Drawing {
  const letters = words(text, size, { colour, ink, line });
  return { ...letters, svg: `<g stroke-linecap="round">${letters.svg}</g>` };
}
