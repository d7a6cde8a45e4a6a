/** What many lists have in common: things of one owner, and tools at work. */
import { effect, hide, loop, pause, type Step, shake, show } from '../telling/Cue.ts';
import type { Placed } from './PlaceListLevel.ts';

/** Things that somebody owns, or that have the same options: `itemsOf({ onto: 'left' }, 1, 2)`. */
export const itemsOf = (of: string | Placed, ...ids: readonly number[]): Record<string, Placed> =>
  Object.fromEntries(ids.map((id) => [id, typeof of === 'string' ? { who: of } : of]));

/** A tool is seen and heard at work for a while. */
export const works = (tool: string, sound: string, seconds = 1.3): Step[] => [
  show(tool),
  effect(sound),
  pause(seconds),
  hide(tool),
];

/** What was built trembles and falls: the ruins stand in its place, and whoever looks on is shaken. */
export const collapses = (parts: readonly string[], witnesses: readonly string[] = [], ruin = 'ruin'): Step[] => [
  ...parts.map((part) => shake(part)),
  effect('crack'),
  pause(0.5),
  effect('boom'),
  hide(parts),
  show(ruin),
  ...witnesses.map((who) => loop(who, 'gasp')),
  pause(1.2),
];
