/** What many lists have in common: things of one owner, and tools at work. */
import { effect, hide, pause, type Step, show } from '../telling/Cue.ts';
import type { Placed } from './PlaceListLevel.ts';

/** Things that somebody owns, without more to say about them. */
export const itemsOf = (who: string, ...ids: readonly number[]): Record<string, Placed> =>
  Object.fromEntries(ids.map((id) => [id, { who }]));

/** A tool is seen and heard at work for a while. */
export const works = (tool: string, sound: string, seconds = 1.3): Step[] => [
  show(tool),
  effect(sound),
  pause(seconds),
  hide(tool),
];
