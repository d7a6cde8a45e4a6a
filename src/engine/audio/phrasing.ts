/** The rhythm of a line: when each character sounds and where it breathes. Needs no table, so every host counts the same seconds. */

import { isLight } from './pronunciation.ts';
import type { Speaker } from './speaker.ts';

/** What the mark at the end of a sentence does to its melody. */
export type Mood = 'tell' | 'ask' | 'shout';

export interface Beat {
  character: string;
  at: number;
  seconds: number;
  /** Way through the sentence, 0 at its first character and 1 at its last. */
  share: number;
  mood: Mood;
  light: boolean;
}

export interface Phrasing {
  beats: readonly Beat[];
  seconds: number;
}

/** Silence before the first sound and after the last. */
const edges = { before: 0.02, after: 0.06 };

/** When each character of the line is spoken; never longer than `hold` seconds. */
export function phrase(text: string, speaker: Speaker, hold = Number.POSITIVE_INFINITY): Phrasing {
  const beats: Beat[] = [];
  let now = edges.before;
  let silence = 0;
  for (const sentence of spokenPart(text).match(/[^。？！…?!]+[。？！…?!]*|[。？！…?!]+/g) ?? []) {
    const mood: Mood = /[？?]/.test(sentence) ? 'ask' : /[！!]/.test(sentence) ? 'shout' : 'tell';
    const count = [...sentence].filter(isSpoken).length;
    let index = 0;
    const characters = [...sentence];
    for (const [i, character] of characters.entries()) {
      if (!isSpoken(character)) {
        silence += pauseOf(character);
        continue;
      }
      now += silence;
      silence = 0;
      const last = index === count - 1;
      const light = isLight(character);
      const drawl = last ? 1.5 : pauseOf(characters[i + 1] ?? '') ? 1.25 : 1;
      const seconds = speaker.syllable * (mood === 'shout' ? 0.92 : 1) * drawl * (light ? 0.75 : 1);
      beats.push({ character, at: now, seconds, share: index / Math.max(1, count - 1), mood, light });
      now += seconds;
      index++;
    }
  }
  // a pause at the end is only silence; a line of nothing but dots is a beat of its own
  const total = now + edges.after + (beats.length ? 0 : silence);
  return total > hold && hold > 0 ? squeezed(beats, total, hold) : { beats, seconds: total };
}

function squeezed(beats: readonly Beat[], total: number, hold: number): Phrasing {
  const factor = hold / total;
  return { beats: beats.map((b) => ({ ...b, at: b.at * factor, seconds: b.seconds * factor })), seconds: hold };
}

/** What stands in brackets is read, not said: 喵（不批）. */
const spokenPart = (text: string): string => text.replace(/（[^）]*）|\([^)]*\)/g, '');

/** Characters that make a sound. */
export const isSpoken = (character: string): boolean => /[\p{L}\p{N}]/u.test(character);

function pauseOf(mark: string): number {
  if ('，、：；,:;'.includes(mark)) return 0.16;
  return '。？！…—?!'.includes(mark) ? 0.28 : 0;
}
