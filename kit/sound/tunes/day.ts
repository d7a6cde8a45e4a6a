/** Tunes for daylight: jokes, strolls, kitchens and errands. */
import { type Tune, track } from '../tune.ts';

/** A bassoon tells a joke, a xylophone laughs. */
export const comic: Tune = {
  bpm: 120,
  swing: 0.3,
  chords: 'F F C7 C7 C7 C7 F F Bb Bb F F G7 C7 F F',
  tracks: [
    track(
      'bassoon',
      `
      C4 . A3 . F3 . A3 . | G#3 A3 . C4 - . . . | . . . . . . . . | . . . . . . . . |
      Bb3 . G3 . E3 . G3 . | F#3 G3 . Bb3 - . . . | . . . . . . . . | . . . . . . . . |
      D4 . Bb3 . F3 . Bb3 . | C#4 D4 . F4 - . . . | . . . . . . . . | . . . . . . . . |
      B3 . G3 . D4 . B3 . | Bb3 . G3 . E3 . C3 . | F3 . . . C4 . . . | F3 . . . . . . .`,
      { role: 'lead', leg: 0.6, pan: -12 },
    ),
    track(
      'xylo',
      `
      . . . . . . . . | . . . . . . . . | . . G5 E5 . C5 . . | . . B4 C5 . E5 . . |
      . . . . . . . . | . . . . . . . . | . . C6 A5 . F5 . . | . . E5 F5 . A5 . . |
      . . . . . . . . | . . . . . . . . | . . C6 A5 . F5 . . | . . G#5 A5 . C6 . . |
      . . . . . . . . | . . . . . . . . | . . A5 . . . C6 . | F5 . . . . . . .`,
      { role: 'lead', pan: 16 },
    ),
    track('tuba', '1 . . . 5 . . .', { role: 'bass', oct: 2, leg: 0.8 }),
    track('pizz', '. . x . . . x .', { role: 'chords', oct: 4, pan: 10 }),
    track('kit', 'block . . . blockl . . . | block . . . blockl . block .', { role: 'beat' }),
    track('brush', '. . snare . . . snare .', { role: 'beat' }),
  ],
};

/** Hands in the pockets, hat on one ear: a muted trumpet over a walking bass. */
export const stroll: Tune = {
  bpm: 98,
  swing: 0.32,
  chords: 'G E7 Am D7 G E7 A7 D7 C Cm G E7 Am D7 G D7',
  tracks: [
    track(
      'mute',
      `
      G4 A4 B4 . D5 . B4 . | E5 . D5 . G#4 - - . | A4 B4 C5 . E5 . C5 . | F#5 . E5 . C5 - - . |
      G5 . F#5 G5 . D5 . B4 | D5 . C5 B4 - . G#4 . | C#5 . E5 . G5 . F#5 E5 | D5 - . A4 C5 - . . |
      E5 . G5 . C5 - - B4 | C5 . Eb5 . G5 - - . | D5 . G5 . B4 - - A4 | B4 . D5 . E5 - - . |
      C5 B4 C5 E5 . A4 . G4 | F#4 . A4 . C5 . D5 . | G5 - . D5 B4 . G4 . | . . . . . . D4 F#4`,
      { role: 'lead', leg: 0.85, pan: -8 },
    ),
    track('abass', '1 3 5 6 | 8 6 5 3', { role: 'bass', oct: 2, leg: 0.85 }),
    track('uke', '. . x . . . x .', { role: 'chords', oct: 4, strum: 0.014, leg: 0.5, pan: 18 }),
    track('clarinet', '3 - - - - - - - | 5 - - - - - . .', { role: 'pad', oct: 4, only: [8, 16], pan: 26 }),
    track('brush', 'shaker . snare shaker . shaker snare .', { role: 'beat' }),
  ],
};

/** Somebody whistles while something boils. */
export const kitchen: Tune = {
  bpm: 128,
  chords: 'C C F C Am D7 G G7 C C F Fm C G7 C G7',
  tracks: [
    track(
      'whistle',
      `
      E5 - G5 - C6 - - B5 | A5 G5 - E5 - - . . | F5 - A5 - C6 - - A5 | G5 - - - - . E5 F5 |
      E5 - A5 - C6 B5 A5 - | F#5 - A5 - D6 - C6 - | B5 - D6 - B5 - G5 - | F5 - D5 - B4 - . . |
      E5 - G5 - C6 - - D6 | E6 D6 - C6 - - . . | A5 - C6 - D6 C6 A5 - | Ab5 - C6 - Ab5 - F5 - |
      G5 - E5 - C6 - G5 - | F5 E5 D5 - G5 - B5 - | C6 - - - . . . . | . . . . . . G5 G5`,
      { role: 'lead', leg: 0.95 },
    ),
    track('marimba', '1 5 8 5 3 5 8 5', { role: 'second', oct: 4, pan: -18 }),
    track('abass', '1 - . 5 1 - 3 5', { role: 'bass', oct: 2 }),
    track('guitar', '. . x . . . x x', { role: 'chords', oct: 4, strum: 0.01, leg: 0.5, pan: 20 }),
    track('kit', '. shaker shaker . . shaker shaker shaker', { role: 'beat' }),
    track('glock', '. . . . . . . . | . . . . 8 . 5 .', { role: 'second', oct: 5, only: [8, 16], pan: 24 }),
  ],
};

/** A fiddle that has ten things to do before noon. */
export const errands: Tune = {
  bpm: 138,
  chords: 'G G C G G Em Am D7 G D7 Em C G Am D7 G',
  tracks: [
    track(
      'violin',
      `
      G5 B5 D6 B5 G5 B5 A5 G5 | E5 G5 D5 E5 G5 - . . | C6 - E6 - D6 C6 A5 G5 | B5 - G5 - D5 - . . |
      G5 B5 D6 B5 G5 B5 A5 G5 | E5 G5 B5 G5 E5 - . . | A5 B5 C6 A5 E5 A5 C6 E6 | D6 C6 A5 F#5 D5 - . . |
      D6 - B5 D6 - B5 G5 - | C6 - A5 C6 - A5 F#5 - | B5 - G5 B5 - G5 E5 - | E5 G5 C6 B5 A5 G5 E5 - |
      D5 G5 B5 D6 - B5 G5 - | C6 B5 A5 G5 E5 - A5 - | F#5 A5 D6 C6 A5 F#5 E5 F#5 | G5 - D5 - G5 - . .`,
      { role: 'lead', leg: 0.8, pan: 8 },
    ),
    track('banjo', '1 5 8 5 3 5 8 3', { role: 'second', oct: 4, leg: 0.7, pan: -20 }),
    track('abass', '1 5 3 5', { role: 'bass', oct: 2, leg: 0.7 }),
    track('guitar', '. x . x', { role: 'chords', oct: 3, strum: 0.008, leg: 0.4, pan: 16 }),
    track('kit', '. . claps . . . claps .', { role: 'beat', only: [8, 16] }),
    track('brush', 'kick snare kick snare', { role: 'beat' }),
  ],
};
