/** Finds that have to be seen from near: a tap opens the close-up, another one in it finds. */
import { hide, pause, show } from '../words.ts';
import type { FindRule } from './FindLevel.ts';

/** Find `id` opens the close-up `view` and is the `part` in it; a tap beside that puts the close-up away. Several parts may share one. */
export const looksInto = (id: number | string, view: string, part: string): FindRule[] => [
  { on: `${id}_touchShowNode`, again: true, unless: [String(id)], runs: [show([view, part])] },
  { on: part, find: String(id), runs: [pause(0.8), hide([view, part])] },
  { on: view, seen: [part], again: true, runs: [hide([view, part])] },
];
