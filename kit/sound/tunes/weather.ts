/** Tunes for water and for snow. */
import { type Tune, track } from '../tune.ts';

/** A boat that is in no hurry. */
export const water: Tune = {
  bpm: 100,
  beats: 3,
  reverb: 56,
  chords: 'C Em F G C Am Dm G Am Em F C Dm Fm C G7 F G Em Am Dm G7 C C',
  tracks: [
    track(
      'ocarina',
      `
      E5 - - G5 - - | B5 - - G5 - - | A5 - G5 A5 - C6 | B5 - - - - . | C6 - B5 C6 - G5 | A5 - - E5 - - |
      F5 - E5 F5 - A5 | G5 - - - - . | C6 - - A5 - E5 | B5 - - G5 - E5 | A5 - - F5 - C5 | E5 - - - - . |
      D5 - F5 A5 - D6 | C6 - - Ab5 - F5 | G5 - - E5 - C5 | D5 - - - - . | C5 - F5 A5 - C6 | D6 - - B5 - G5 |
      B5 - - G5 - E5 | C6 - - - - A5 | F5 - A5 D6 - A5 | B5 - G5 F5 - D5 | C5 - - - - - | - . . . . .`,
      { role: 'lead', leg: 0.98, pan: -6 },
    ),
    track('harp', '1 5 8 3 8 5', { role: 'second', oct: 4, leg: 1.5, pan: 16 }),
    track('cello', '1 - - - - - | 5 - - 3 - -', { role: 'bass', oct: 2, leg: 0.98 }),
    track('vibes', '3,7 - - - - -', { role: 'pad', oct: 4, only: [8, 24], pan: -18 }),
    track('brush', 'shaker . . shaker . shaker', { role: 'beat' }),
  ],
};

/** Snow, bells, and everybody's breath in the air. */
export const winter: Tune = {
  bpm: 108,
  reverb: 46,
  chords: 'C Am F G C Am Dm G F C Dm Am F C D7 G',
  tracks: [
    track(
      'celesta',
      `
      G5 . C6 . E6 D6 C6 . | A5 . C6 . E5 . . . | F5 . A5 . C6 B5 A5 . | B5 . D6 . G5 . . . |
      E6 . D6 C6 G5 . C6 . | E6 . C6 A5 E5 . . . | F5 A5 D6 . F6 . D6 . | D6 . B5 . G5 . . .`,
      { role: 'lead', only: [0, 8], pan: -8 },
    ),
    track(
      'clarinet',
      `
      C5 - - A4 F4 - A4 - | G4 - - E4 C5 - E5 - | A5 - - F5 D5 - F5 - | E5 - - - - . . . |
      C5 - - A4 F4 - A4 - | G4 - C5 - E5 - C5 - | D5 - C5 - A4 - F#4 - | G4 - - - . . . .`,
      { role: 'lead', leg: 0.98, only: [8, 16], pan: 8 },
    ),
    track('glock', '. . . . 8 . . . | . . . . 5 . 3 .', { role: 'second', oct: 5, only: [8, 16], pan: 22 }),
    track('pizz', '. x . x . x . x', { role: 'chords', oct: 4, leg: 0.6, pan: 16 }),
    track('abass', '1 . 5 . 1 . 3 5', { role: 'bass', oct: 2 }),
    track('kit', 'tambourine tambourine tambourine tambourine tambourine tambourine tambourine tambourine', {
      role: 'beat',
    }),
  ],
};
