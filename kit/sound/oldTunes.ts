/** Old tunes that everybody knows and nobody owns, for jokes and for questions by ear. */
import type { Instrument } from './instruments.ts';
import { keyOf } from './instruments.ts';
import type { Note, NotesLayer } from './recipe.ts';

/** Bars between '|'; the words of a bar share its time, '-' holds. */
const melodies = {
  ode: 'E5 E5 F5 G5 | G5 F5 E5 D5 | C5 C5 D5 E5 | E5 - - D5 D5 - - -',
  jacob: 'C5 D5 E5 C5 | C5 D5 E5 C5 | E5 F5 G5 - | E5 F5 G5 -',
  twinkle: 'C5 C5 G5 G5 | A5 A5 G5 - | F5 F5 E5 E5 | D5 D5 C5 -',
  cancan: 'C5 - - - | D5 F5 E5 D5 | G5 - G5 - | G5 A5 E5 F5 | D5 - D5 -',
  bridal: 'C5 - - - F5 - - F5 F5 - - - - - - -',
  jasmine: 'E5 - E5 G5 A5 C6 C6 A5 | G5 - G5 A5 G5 - - -',
} as const;

export type OldTune = keyof typeof melodies;

export interface QuoteOptions {
  /** Seconds a bar takes; 1.6 when left out. */
  bar?: number;
  /** Whole octaves up or down. */
  octaves?: number;
  /** First and last bar, the last one excluded: for asking how a tune goes on. */
  bars?: readonly [from: number, to: number];
  at?: number;
  vol?: number;
}

/** A layer that plays an old tune: `['fx', quote('ode', 'bassoon', { octaves: -2 })]`. */
export function quote(tune: OldTune, instrument: Instrument, options: QuoteOptions = {}): NotesLayer {
  const { bar = 1.6, octaves = 0, bars = [0, Number.POSITIVE_INFINITY], at, vol } = options;
  const notes: Note[] = [];
  for (const [index, words] of melodies[tune]
    .split(' | ')
    .slice(...bars)
    .entries()) {
    const row = words.split(' ');
    const step = bar / row.length;
    for (const [i, word] of row.entries()) {
      const last = notes.at(-1);
      if (word === '-' && last) last.len += step;
      else
        notes.push({ at: index * bar + i * step, key: keyOf(word) + 12 * octaves, len: step * 0.9, vel: i ? 88 : 98 });
    }
  }
  return { kind: 'notes', instrument, notes, tail: 0.5, at, vol };
}
