/** White signs and small things as they stand on buttons. */
import type { Drawing } from '../draw/drawing.ts';
import { prop, sign } from '../draw/icon.ts';
import { letterInk } from './frame.ts';

/** A white sign whose rim fits a button of this colour. */
export function signOn(colour: string, icon: string, size: number): Drawing {
  return sign(icon, size, { ink: letterInk(colour), line: 4.5 });
}

/** A thing on a button or in a counter: a little thinner outlined than in a scene. */
export function thing(icon: string, size: number): Drawing {
  return prop(icon, size, { line: 4 });
}
