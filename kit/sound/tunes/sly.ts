/** Tunes for those who look for something: on tiptoe, under pressure, in a long coat. */
import { type Tune, track } from '../tune.ts';

/** On tiptoe past a sleeping dog. */
export const sneak: Tune = {
  bpm: 106,
  reverb: 36,
  chords: 'Am Am E7 E7 Am Am B7 E7 Dm Am E7 Am F Dm E7 E7',
  tracks: [
    track(
      'bassoon',
      `
      A3 . C4 . E4 . . D#4 | E4 . . . C4 . A3 . | B3 . D4 . G#3 . . A3 | B3 . . . E3 . . . |
      A3 . C4 . E4 . . F4 | E4 . D4 . C4 . A3 . | D#4 . F#4 . A4 . . F#4 | E4 . . . . . . .`,
      { role: 'lead', leg: 0.55, only: [0, 8], pan: -10 },
    ),
    track(
      'clarinet',
      `
      A4 . D5 . F5 . . E5 | E5 . . . C5 . A4 . | G#4 . B4 . D5 . . C5 | C5 . . . A4 . . . |
      C5 . A4 . F5 . . E5 | D5 . . . F4 . A4 . | G#4 . B4 . E5 . D5 B4 | E4 . . . . . . .`,
      { role: 'lead', leg: 0.55, only: [8, 16], pan: 12 },
    ),
    track('pizz', '1 . 5 . 3 . 5 .', { role: 'bass', oct: 2 }),
    track('celesta', '. . . . . . . . | . . . . 5 . . 8', { role: 'second', oct: 5, pan: 24 }),
    track('temple', 'D4 . . . . . Bb3 .', { role: 'beat', pan: 18 }),
    track('brush', '. . . . snare . . . | . . . . snare . . shaker', { role: 'beat' }),
  ],
};

/** Something ticks, and nobody knows where. */
export const tense: Tune = {
  bpm: 100,
  reverb: 45,
  chords: 'Dm Dm Bb Bb Gm Gm A7 A7 Dm Dm Bb Bb Edim Edim A7 A7',
  tracks: [
    track(
      'cello',
      `
      D4 - - - - - F4 E4 | D4 - - - A3 - - . | D4 - - - - - F4 G4 | F4 - - - Bb3 - - . |
      G4 - - - - - Bb4 A4 | G4 - - F4 D4 - - . | E4 - - - G4 - F4 E4 | C#4 - - - - . . . |
      A4 - - - - - G4 F4 | F4 - - E4 D4 - - . | F4 - - - - - G4 A4 | Bb4 - - - F4 - - . |
      G4 - - - - - Bb4 - | E4 - - - G4 - - . | A4 - G4 - E4 - F4 - | C#4 - - - - - . .`,
      { role: 'lead', leg: 0.98, pan: -8 },
    ),
    track('pizz', '1 . 1 3 . 1 5 .', { role: 'second', oct: 4, pan: 14 }),
    track('abass', '1 . . . . . . 1 | 1 . . . 5 . 3 .', { role: 'bass', oct: 2 }),
    track('tremolo', 'x - - - - - - - | - - - - - - - -', { role: 'pad', oct: 4, leg: 1, pan: -14 }),
    track('temple', 'D4 . Bb3 . D4 . Bb3 .', { role: 'beat', pan: 18 }),
    track('celesta', '. . . . . . . . | . . . . A5 . G#5 . | . . . . . . . . | . . . . F5 . E5 .', {
      role: 'second',
      only: [8, 16],
      pan: 22,
    }),
    track('timpani', 'D3 . . . . . . . | . . . . . . D3 D3', { role: 'beat' }),
  ],
};

/** A detective under a street lamp, whose saxophone knows more than he does. */
export const noir: Tune = {
  bpm: 94,
  swing: 0.33,
  reverb: 55,
  chords: 'Am7 D7 Am7 E7 Fmaj7 E7 Am7 E7 Dm7 G7 Cmaj7 Fmaj7 Dm7 E7 Am7 E7',
  tracks: [
    track(
      'altosax',
      `
      E5 - - D5 E5 C5 - A4 | - - . . . . A4 C5 | E5 - - D5 C5 A4 - G4 | G#4 - - . . . B4 D5 |
      F5 - - E5 C5 - A4 - | E5 - - D5 B4 - G#4 - | A4 - C5 - E5 - A5 - | G#5 - - . . . . . |
      A5 - - G5 F5 D5 - . | . . B4 D5 F5 - D5 - | G5 - - F5 E5 C5 - . | . . A4 C5 E5 - C5 - |
      F5 - - E5 D5 - A4 - | B4 - D5 - G#4 - B4 - | A4 - - - - - . . | . . . . . . G#4 B4`,
      { role: 'lead', leg: 0.98, pan: 6 },
    ),
    track('abass', '1 3 5 6 | 8 7 5 3', { role: 'bass', oct: 2, leg: 0.9 }),
    track('vibes', '. . 3,7 . . 3,7 . . | . 3,7,9 . . . . 3,7 .', { role: 'chords', oct: 4, leg: 1.4, pan: -20 }),
    track('kit', 'ride . ride ride ride . ride ride', { role: 'beat' }),
    track('brush', '. . snare . . . snare .', { role: 'beat' }),
  ],
};
