/** How the whole body is put down. */
import { bodyOf } from './measures.ts';
import type { PersonOptions } from './options.ts';
import { poseOf } from './poses.ts';
import { leaning, leanToReach, type Stance } from './reach.ts';

export function stanceOf(options: PersonOptions): Stance {
  const { lies, lean = 0 } = poseOf(options.pose);
  if (lies) return { x: -bodyOf(options).headY / 2 - 6, y: -34, turn: -90 };
  return leaning(options, options.leans ?? (leanToReach(options) || lean));
}
