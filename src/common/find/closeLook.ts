/** Finds that do not lie open: what has to be looked at from near, and what is under a cover. */
import { effect, hide, pause, show } from '../words.ts';
import type { FindRule } from './FindLevel.ts';

/** Find `id` opens the close-up `view` and is the `part` in it; a tap beside that puts the close-up away. Several parts may share one. */
export const looksInto = (id: number | string, view: string, part: string): FindRule[] => [
  { on: `${id}_touchShowNode`, again: true, unless: [String(id)], runs: [show([view, part])] },
  { on: part, find: String(id), runs: [pause(0.8), hide([view, part])] },
  { on: view, seen: [part], again: true, runs: [hide([view, part])] },
];

/** A cover comes off to whichever side it is pulled: `comesOff('quilt', { bares: 8 })`, or is a find: `{ find: '7' }`. */
export const comesOff = (on: string, more: Pick<FindRule, 'find' | 'bares' | 'done' | 'needs'>): FindRule => ({
  on,
  do: 'pull',
  uses: true,
  runs: [effect('cloth'), hide(on, 0.2)],
  ...more,
});
