/** Sets a text to music: one character a note, in the octave that suits the singer. */
import { isSpoken } from './phrasing.ts';

export interface SungNote {
  character: string;
  hertz: number;
  at: number;
  seconds: number;
}

export interface Score {
  notes: readonly SungNote[];
  seconds: number;
}

/** Seconds of a beat of the band, which lasts two notes of the song. */
export const beatOf = (bpm = 120): number => 120 / bpm;

/**
 * Words of the melody last a beat each: a note, '-' holds the note before, '.' rests, '|' is only for the eye.
 * A melody shorter than the text begins again; of a longer one the end is sung, where it comes to rest.
 */
export function setToMusic(text: string, melody: string, bpm: number, f0: number): Score {
  const characters = [...text].filter(isSpoken);
  const words = endOf(
    melody.split(/\s+/).filter((word) => word && word !== '|'),
    characters.length,
  );
  const beat = 60 / bpm;
  const notes: SungNote[] = [];
  let at = 0;
  if (words.some((word) => hertzOf(word) > 0))
    for (let i = 0; ; i++, at += beat) {
      const word = words[i % words.length] ?? '.';
      const last = notes.at(-1);
      const hertz = hertzOf(word);
      if (hertz > 0) {
        const character = characters[notes.length];
        if (character === undefined) break;
        notes.push({ character, hertz, at, seconds: beat });
      } else if (word === '-' && last) last.seconds += beat;
      else if (notes.length >= characters.length) break;
    }
  const octave = octaveFor(notes, f0);
  return { notes: notes.map((note) => ({ ...note, hertz: note.hertz * octave })), seconds: at + 0.1 };
}

/** The last so many notes, with what holds them. */
function endOf(words: readonly string[], count: number): readonly string[] {
  const notes = words.flatMap((word, i) => (hertzOf(word) > 0 ? [i] : []));
  return count > 0 && notes.length > count ? words.slice(notes.at(-count)) : words;
}

/** Whole octaves only, so that the song still fits the music under it. */
function octaveFor(notes: readonly SungNote[], f0: number): number {
  const sum = notes.reduce((total, note) => total + Math.log2(note.hertz), 0);
  return notes.length ? 2 ** Math.round(Math.log2(f0 * 1.3) - sum / notes.length) : 1;
}

const semitones: Readonly<Record<string, number>> = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 };

/** 'A4' is 440; 0 for what is no note. */
function hertzOf(word: string): number {
  const [, letter = '', sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(word) ?? [];
  const step = semitones[letter];
  if (step === undefined) return 0;
  return 440 * 2 ** ((step + (sign === '#' ? 1 : sign === 'b' ? -1 : 0)) / 12 + Number(octave) - 4);
}
