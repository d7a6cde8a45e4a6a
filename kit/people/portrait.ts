/** People cut off at a height: for card pictures, medals, and whoever looks over an edge. */
import { clipTo, type Drawing, path, pivot } from '../draw/index.ts';
import { bodyOf } from './measures.ts';
import type { PersonOptions } from './options.ts';
import { person } from './person.ts';

/** The upper part of a person down to the hips, or so far below the shoulders. Origin in the middle of the cut. */
export function bust(options: PersonOptions, below?: number): Drawing {
  const { shoulderY, torso } = bodyOf(options);
  const cut = shoulderY + (below ?? torso);
  return pivot(clipTo(person({ ...options, shadow: false }), path`M-400,-900H400V${cut}H-400z`), 0, cut);
}
