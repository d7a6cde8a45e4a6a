/** How music is written down: chords, and for each instrument what it plays in the bars over them. */
import { seeded } from '../../src/engine/core/random.ts';
import { type Instrument, keyOf } from './instruments.ts';
import type { Note } from './recipe.ts';

/** Place of an instrument in the mix. */
export type Role = 'lead' | 'second' | 'bass' | 'chords' | 'beat' | 'pad';

export interface Track {
  instrument: Instrument;
  /**
   * Bars between '|' that repeat to the end; the words of a bar share its time. A word is a note, a chord tone
   * (1 3 5 6 7 8 9), several of them joined by commas, 'x' for the whole chord, '-' to hold the last one, '.' to rest.
   */
  bars: string;
  role: Role;
  /** Octave of chord tones; 3 when left out. */
  oct?: number;
  /** Share of a note's time that it sounds; .9 when left out. */
  leg?: number;
  /** Seconds between the notes of a chord. */
  strum?: number;
  /** Plays in these bars only, the last one excluded. */
  only?: readonly [from: number, to: number];
  /** -64 left to 63 right. */
  pan?: number;
}

export interface Tune {
  bpm: number;
  /** One chord a bar: 'C Am7 Dmaj7 G7 Bdim'. */
  chords: string;
  /** Beats in a bar; 4 when left out. */
  beats?: number;
  /** How late every second quaver comes, as a share of its time. */
  swing?: number;
  /** 0 to 127; 30 when left out. */
  reverb?: number;
  tracks: readonly Track[];
}

/** Writes one instrument's part. */
export const track = (instrument: Instrument, bars: string, options: Omit<Track, 'instrument' | 'bars'>): Track => ({
  instrument,
  bars,
  ...options,
});

/** The tune without its leading voices, to sing over. */
export const band = (tune: Tune): Tune => ({ ...tune, tracks: tune.tracks.filter(({ role }) => role !== 'lead') });

const barsOf = ({ chords }: Tune): string[] => chords.trim().split(/\s+/);

/** Seconds after which the tune begins again: whole blocks of the synthesiser, so that each round is alike. */
export function tuneSeconds(tune: Tune): number {
  const seconds = (barsOf(tune).length * (tune.beats ?? 4) * 60) / tune.bpm;
  return (Math.round((seconds * 44100) / 128) * 128) / 44100;
}

const strength: Record<Role, number> = { lead: 90, bass: 84, second: 70, chords: 64, beat: 64, pad: 50 };

/** The notes of one track, played as by hand: a little late, off the beat softer. */
export function notesOf(tune: Tune, part: Track): Note[] {
  const { swing = 0, beats = 4 } = tune;
  const { role, oct = 3, leg = 0.9, strum = 0, pan, only = [0, Number.POSITIVE_INFINITY] } = part;
  const chords = barsOf(tune);
  const bar = tuneSeconds(tune) / chords.length;
  const pattern = part.bars.split('|').map((words) => words.trim().split(/\s+/));
  const chance = seeded(7);
  const notes: Note[] = [];
  let held: Note[] = [];
  for (const [index, chord] of chords.entries()) {
    if (index < only[0] || index >= only[1]) continue;
    const words = pattern[(index - only[0]) % pattern.length] ?? [];
    const step = bar / words.length;
    for (const [i, word] of words.entries()) {
      if (word === '-') for (const note of held) note.len += step;
      if (word === '-') continue;
      const late = words.length === 8 && i % 2 ? step * swing : 0;
      const accent = i % (words.length / beats) ? 0.88 : 1;
      held = keysAt(word, chord, oct).map((key, nth) => ({
        at: index * bar + i * step + late + strum * nth + chance() * 0.006,
        key,
        len: step * leg - late,
        vel: strength[role] * accent * (0.95 + chance() * 0.1),
        pan,
      }));
      notes.push(...held);
    }
  }
  return notes;
}

function keysAt(word: string, chord: string, octave: number): number[] {
  if (word === '.') return [];
  const tones = chordTones(chord, octave);
  if (word === 'x') return [tones[1], tones[3], tones[5]];
  return word
    .split(',')
    .map((part) => (Object.hasOwn(tones, part) ? tones[Number(part) as keyof typeof tones] : keyOf(part)));
}

/** Keys of a chord's tones by their names. */
function chordTones(chord: string, octave: number) {
  const [, root = '', kind = ''] = /^([A-G][#b]?)(maj7|m7|m|dim|7)?$/.exec(chord) ?? [];
  if (!root) throw new Error(`'${chord}' is no chord`);
  const key = keyOf(`${root}${octave}`);
  const flat = kind === 'dim';
  const third = flat || kind === 'm' || kind === 'm7' ? 3 : 4;
  const seventh = flat ? 9 : kind === 'maj7' ? 11 : 10;
  return {
    1: key,
    3: key + third,
    5: key + (flat ? 6 : 7),
    6: key + 9,
    7: key + seventh,
    8: key + 12,
    9: key + 14,
  };
}
