/** The instruments that recipes may name, and where General MIDI keeps them. */

/** Program, or program within another bank, or a whole drum kit. */
interface Seat {
  program: number;
  bank?: number;
  drums?: true;
}

const seats = {
  piano: { program: 0 },
  epiano: { program: 4 },
  harpsichord: { program: 6 },
  celesta: { program: 8 },
  glock: { program: 9 },
  musicbox: { program: 10 },
  vibes: { program: 11 },
  marimba: { program: 12 },
  xylo: { program: 13 },
  bells: { program: 14 },
  accordion: { program: 21 },
  harmonica: { program: 22 },
  guitar: { program: 24 },
  uke: { program: 24, bank: 8 },
  abass: { program: 32 },
  fbass: { program: 33 },
  violin: { program: 40 },
  cello: { program: 42 },
  tremolo: { program: 44 },
  pizz: { program: 45 },
  harp: { program: 46 },
  timpani: { program: 47 },
  strings: { program: 48 },
  slow: { program: 49 },
  voice: { program: 53 },
  hit: { program: 55 },
  tuba: { program: 58 },
  mute: { program: 59 },
  brass: { program: 61 },
  altosax: { program: 65 },
  oboe: { program: 68 },
  bassoon: { program: 70 },
  clarinet: { program: 71 },
  flute: { program: 73 },
  recorder: { program: 74 },
  bamboo: { program: 77 },
  whistle: { program: 78 },
  ocarina: { program: 79 },
  goblins: { program: 101 },
  banjo: { program: 105 },
  koto: { program: 107 },
  kalimba: { program: 108 },
  fiddle: { program: 110 },
  wood: { program: 115 },
  temple: { program: 115, bank: 1 },
  taiko: { program: 116 },
  fret: { program: 120 },
  sea: { program: 122 },
  bird: { program: 123 },
  clap: { program: 126 },
  gun: { program: 127 },
  kit: { program: 0, drums: true },
  brush: { program: 40, drums: true },
} satisfies Record<string, Seat>;

export type Instrument = keyof typeof seats;

export const seatOf = (instrument: Instrument): Seat => seats[instrument];

const noisy: readonly Instrument[] = ['wood', 'temple', 'taiko', 'fret', 'sea', 'bird', 'clap', 'gun', 'kit', 'brush'];

/** Whether it plays notes that can be in or out of tune. */
export const hasPitch = (instrument: Instrument): boolean => !noisy.includes(instrument);

/** Names of single drums, usable in place of notes. */
const drums: Readonly<Record<string, number>> = {
  kick: 36,
  rim: 37,
  snare: 38,
  claps: 39,
  hat: 42,
  open: 46,
  ride: 51,
  tambourine: 54,
  splash: 55,
  cowbell: 56,
  block: 76,
  blockl: 77,
  triangle: 81,
  shaker: 82,
};

const semitones: Readonly<Record<string, number>> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** MIDI key of a note or drum: 'C4' is 60, 'F#5', 'Bb3', 'snare'. */
export function keyOf(note: string): number {
  const drum = drums[note];
  if (drum !== undefined) return drum;
  const [, letter = '', sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(note) ?? [];
  const step = semitones[letter];
  if (step === undefined) throw new Error(`'${note}' is no note`);
  return step + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) + 12 * (Number(octave) + 1);
}
