/** The words in which sounds are written down. Times in seconds, pitches in Hz or note names; rendering stands in `bake/`. */
import type { VowelCode } from '../../src/engine/audio/throat.ts';
import { seeded } from '../../src/engine/core/random.ts';
import { type Instrument, keyOf } from './instruments.ts';
import type { Tune } from './tune.ts';

/** What a sound is for, which sets its level. `bed:3` is an endless background of 3 seconds. */
export type RecipeClass = 'ui' | 'fx' | 'win' | `bed:${number}`;

/**
 * How a sound is made:
 * - the name of a common sound; `cat@1.3` plays it faster and higher, `slap+scream` both together,
 *   `knock, creak` one after the other, `tune:comic` is music, `tune:comic+drizzle` has an endless noise softly under
 *   it (endless and short ones cannot be joined), `none` is silence;
 * - for a level's `bgm`, its mood: `mood:sly`;
 * - its class and layers that sound together;
 * - a tune of its own.
 */
export type SoundRecipe = string | LayeredSound | Tune;
export type LayeredSound = readonly [RecipeClass, ...Layer[]];

interface Placed {
  /** Start within the sound; 0 when left out. */
  at?: number;
  /** Share of the layer in the whole; 1 when left out. Layers are brought to equal loudness first. */
  vol?: number;
}

/** One note of a layer. */
export interface Note {
  at: number;
  key: number;
  len: number;
  /** Strength of the stroke, 1 to 127. */
  vel: number;
  /** Slide from and to, in semitones beside the note. */
  bend?: readonly [from: number, to: number];
  pan?: number;
}

export interface NotesLayer extends Placed {
  kind: 'notes';
  instrument: Instrument;
  notes: readonly Note[];
  /** Time left to ring after the last note. */
  tail: number;
}

export interface ToneOptions extends Placed {
  /** Pitch from and to. */
  f: readonly [from: number, to: number];
  t: number;
  wave?: 'sine' | 'tri' | 'saw' | 'sqr';
  /** Rise time; .004 when left out. */
  a?: number;
  /** How fast it dies away: 0 stays level, 2 is a stroke (the default). */
  k?: number;
  /** Trembling pitch: times a second, depth in semitones. */
  vib?: readonly [rate: number, depth: number];
  /** Trembling loudness: times a second, depth 0 to 1. */
  trem?: readonly [rate: number, depth: number];
}

export interface HissOptions extends Placed {
  /** Middle of the band from and to, at most 7000. */
  f: readonly [from: number, to: number];
  t: number;
  /** Narrowness of the band; 1 when left out. */
  q?: number;
  /** Band, or all below it. */
  kind?: 'bp' | 'lp';
  a?: number;
  k?: number;
  trem?: readonly [rate: number, depth: number];
}

export interface VoxOptions extends Placed {
  /** Pitch points over the whole sound, or one for each syllable. */
  f: readonly number[];
  t: number;
  /** Silent share of each syllable. */
  gap?: number;
  /** Size of the throat: above 1 smaller. */
  scale?: number;
  breath?: number;
  growl?: number;
  /** How each syllable begins: with a click of the tongue or a breath. */
  on?: 'k' | 'h';
  vib?: readonly [rate: number, depth: number];
  trem?: readonly [rate: number, depth: number];
}

/** The recordings at hand. */
export type Recording =
  'misc_burp' | 'misc_crow' | 'perc_door' | 'perc_snap' | 'perc_snap2' | 'perc_swoosh' | 'perc_till';

export interface RecordingOptions extends Placed {
  /** How much of it sounds. */
  t: number;
  /** Playing speed; 1 when left out. */
  rate?: number;
  /** Time over which its end is faded; .03 when left out. */
  fade?: number;
}

export type Layer =
  | NotesLayer
  | ({ kind: 'tone' } & ToneOptions)
  | ({ kind: 'hiss'; filter: 'bp' | 'lp' } & Omit<HissOptions, 'kind'>)
  | ({ kind: 'vox'; syllables: readonly (readonly VowelCode[])[] } & VoxOptions)
  | ({ kind: 'recording'; name: Recording } & RecordingOptions);

export interface NoteOptions extends Placed {
  /** Time from word to word; .08 when left out. */
  step?: number;
  /** Length of a note; .25 when left out. */
  len?: number;
  vel?: number;
  bend?: readonly [from: number, to: number];
  tail?: number;
}

/** Notes of an instrument: 'C5 - E5,G5' are words of one step each, '-' rests, commas sound together. */
export function gm(instrument: Instrument, notes: string, options: NoteOptions = {}): NotesLayer {
  const { step = 0.08, len = 0.25, vel = 96, bend, tail = 0.5, at = 0, vol } = options;
  const words = notes.split(' ').map((word) => (word === '-' ? [] : word.split(',').map(keyOf)));
  const played = words.flatMap((keys, i) => keys.map((key) => ({ at: i * step, key, len, vel, bend })));
  if (instrument === 'temple' && played.some(({ key }) => key < 58 || key > 62))
    throw new Error(`temple blocks exist from Bb3 to D4 only: '${notes}'`);
  return { kind: 'notes', instrument, notes: played, tail, at, vol };
}

/** A plain tone that slides. */
export const tone = (options: ToneOptions): Layer => ({ kind: 'tone', ...options });

/** Filtered noise that slides. */
export const hiss = ({ kind: filter = 'bp', ...options }: HissOptions): Layer => ({ kind: 'hiss', filter, ...options });

/** A voice without words: people's noises and animals, vowels by syllable: 'ua ua'. */
export function vox(text: string, options: VoxOptions): Layer {
  const syllables = text.split(' ').map((syllable) => [...syllable] as VowelCode[]);
  return { kind: 'vox', syllables, ...options };
}

/** A recording. */
export const smp = (name: Recording, options: RecordingOptions): Layer => ({ kind: 'recording', name, ...options });

/** The layers `times` times, each round `every` seconds after the last. */
export function rep(times: number, every: number, ...layers: Layer[]): Layer[] {
  const rounds = Array.from({ length: times }, (_, round) => round * every);
  return rounds.flatMap((later) => layers.map((layer) => ({ ...layer, at: (layer.at ?? 0) + later })));
}

/** The layers `times` times at chance moments of `seconds`, the same in every build. */
export function scatter(times: number, seconds: number, ...layers: Layer[]): Layer[] {
  const chance = seeded(times);
  const moments = Array.from({ length: times }, (_, i) => ((i + chance()) * seconds) / times);
  return moments.flatMap((later) => layers.map((layer) => ({ ...layer, at: (layer.at ?? 0) + later })));
}
