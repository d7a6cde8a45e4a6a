/** Tunes of old houses and old couples: mornings, villages, tea and weddings. */
import { type Tune, track } from '../tune.ts';

/** Early, the first light on the kettle. */
export const dawn: Tune = {
  bpm: 102,
  reverb: 40,
  chords: 'F C F C Dm Am Bb C F A7 Dm F7 Bb C F C',
  tracks: [
    track(
      'kalimba',
      `
      C5 . F5 . A5 . G5 F5 | E5 . G5 . C5 . . . | C5 . F5 . A5 . C6 A5 | G5 . . . E5 . . . |
      F5 . A5 . D6 . C6 A5 | C6 . A5 . E5 . . . | D5 . F5 . Bb5 . A5 F5 | G5 . . . . . C5 . |
      A5 . . C6 . A5 F5 . | G5 . . E5 . C#5 E5 . | F5 . . A5 . F5 D5 . | Eb5 . . C5 . A4 C5 . |
      D5 . F5 . Bb5 . D6 . | C6 . Bb5 . G5 . E5 . | F5 . . . A5 . . . | G5 . . . . . . .`,
      { role: 'lead', leg: 1.2, pan: -6 },
    ),
    track('flute', '5 - - - - - - - | 3 - - - - - . .', { role: 'second', oct: 5, only: [8, 16], pan: 18 }),
    track('guitar', '1 5 8 5 3 5 8 .', { role: 'chords', oct: 3, leg: 1.2, pan: 14 }),
    track('abass', '1 - - . 5 - . .', { role: 'bass', oct: 2 }),
    track('kit', 'shaker . shaker shaker . . shaker .', { role: 'beat' }),
  ],
};

/** Village and family. */
export const folk: Tune = {
  bpm: 104,
  chords: 'G G C G D Em C D G Em C G Am C Em D',
  tracks: [
    track(
      'flute',
      `
      D5 - E5 G5 - . . . | B5 A5 G5 D5 - . . . | E5 - G5 A5 - G5 E5 . | D5 - - - . . . . |
      A5 - B5 A5 - G5 E5 . | G5 - E5 D5 - . . . | E5 - D5 E5 - G5 A5 . | A5 - - - . . . . |
      G5 - A5 B5 - D6 B5 . | B5 A5 G5 E5 - . . . | E5 - G5 A5 G5 - E5 . | D5 - - - . . . . |
      E5 - A5 - B5 A5 G5 . | E5 - G5 - E5 D5 E5 . | G5 - E5 - B5 - A5 G5 | A5 - - - . . . .`,
      { role: 'lead' },
    ),
    track('koto', '1 . 5 8 . 5 . .', { role: 'second', oct: 4, pan: -16 }),
    track('abass', '1 . . . 5 . . . | 1 . . . 5 . 3 .', { role: 'bass', oct: 2 }),
    track('kit', 'block . . . . . blockl .', { role: 'beat' }),
  ],
};

/** Tea for people who have known each other for sixty years. */
export const tea: Tune = {
  bpm: 80,
  reverb: 48,
  chords: 'Am Am C G Am F C Em F C Dm Am F G Am Am',
  tracks: [
    track(
      'koto',
      `
      A4 - C5 D5 E5 - - - | G5 E5 D5 - E5 - - . | G5 - A5 G5 E5 - D5 C5 | D5 - - - G4 - . . |
      A4 - C5 D5 E5 - G5 - | A5 - C6 - A5 G5 . . | E5 - G5 E5 C5 - D5 - | E5 - - - - - . .`,
      { role: 'lead', leg: 1.4, only: [0, 8], pan: -8 },
    ),
    track(
      'bamboo',
      `
      C6 - - A5 - - G5 A5 | G5 - - - E5 - . . | A5 - - G5 - - E5 D5 | E5 - - - C5 - . . |
      A4 - C5 - D5 - E5 G5 | D5 - - - G5 - - . | E5 - D5 C5 A4 - - - | - . . . . . . .`,
      { role: 'lead', leg: 1, only: [8, 16], pan: 8 },
    ),
    track('harp', '1 . 5 . 8 . 5 .', { role: 'second', oct: 3, leg: 1.5, pan: 18 }),
    track('abass', '1 - - - . . 5 .', { role: 'bass', oct: 2 }),
    track('temple', '. . . . D4 . . . | . . . . . . Bb3 .', { role: 'beat', pan: -20 }),
  ],
};

/** Weddings: a waltz that an accordion begins and a violin takes over. */
export const love: Tune = {
  bpm: 138,
  beats: 3,
  chords: 'C Am Dm G C Am F G Em Am Dm G F G C C Am E7 Am A7 Dm G7 C E7 Am Dm E7 Am F C G7 G7',
  tracks: [
    track(
      'accordion',
      `
      G5 - E5 | A5 - E5 | F5 - A5 | G5 - - | E5 - G5 | C6 - A5 | A5 - F5 | D5 - - |
      B5 - G5 | A5 - E5 | F5 - D5 | G5 - B4 | A5 - C6 | B5 - G5 | C6 - - | - . .`,
      { role: 'lead', only: [0, 16], pan: -8 },
    ),
    track(
      'violin',
      `
      E5 - A5 | G#5 - B5 | C6 - A5 | G5 - E5 | F5 - A5 | D6 - B5 | C6 - G5 | E5 - G#5 |
      A5 - C6 | D6 - A5 | B5 - G#5 | A5 - E5 | F5 - A5 | G5 - E5 | D5 - F5 | B4 - D5`,
      { role: 'lead', leg: 0.98, only: [16, 32], pan: 10 },
    ),
    track('abass', '1 . . | 5 . .', { role: 'bass', oct: 2 }),
    track('guitar', '. x x', { role: 'chords', oct: 4, strum: 0.01, pan: 16 }),
    track('accordion', '3 - - | 5 - -', { role: 'pad', oct: 4, only: [16, 32], pan: -14 }),
  ],
};

/** A warm evening, two chairs and a guitar. */
export const serenade: Tune = {
  bpm: 118,
  reverb: 44,
  chords: 'Cmaj7 Cmaj7 Dm7 G7 Cmaj7 A7 Dm7 G7 Fmaj7 Fm Em7 A7 Dm7 G7 Cmaj7 G7',
  tracks: [
    track(
      'guitar',
      `
      G5 - - E5 - - D5 E5 | G5 - - E5 - - . . | A5 - - F5 - - E5 F5 | B5 - - F5 - - . . |
      G5 - - B5 - - A5 G5 | C#6 - - G5 - - . . | F5 - A5 - C6 - A5 - | B5 - G5 - F5 - D5 - |
      E5 - - A5 - - C6 A5 | Ab5 - - C6 - - Ab5 F5 | G5 - - B5 - - A5 G5 | E5 - - C#5 - - E5 G5 |
      F5 - - D5 - - F5 A5 | B5 - A5 - G5 - F5 - | E5 - - - - - . . | . . . . . D5 E5 F5`,
      { role: 'lead', leg: 1.1, pan: -10 },
    ),
    track('epiano', '. 3,7 . . 3,7 . . 3,7', { role: 'chords', oct: 3, leg: 0.7, pan: 18 }),
    track('slow', '3 - - - - - - - | 7 - - - - - - -', { role: 'pad', oct: 4, only: [8, 16] }),
    track('abass', '1 - . 5 5 - . 1', { role: 'bass', oct: 2 }),
    track('kit', 'rim . . rim . . rim . | . . rim . rim . . .', { role: 'beat' }),
    track('brush', 'shaker shaker shaker shaker', { role: 'beat' }),
  ],
};
