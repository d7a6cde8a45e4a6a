/** Tunes for the dark: quiet streets, last buses, cold rooms and those who live in them. */
import { type Tune, track } from '../tune.ts';

/** Everybody sleeps but the vibraphone. */
export const moonlight: Tune = {
  bpm: 84,
  reverb: 60,
  chords: 'Fmaj7 Dm7 Gm7 C7 Fmaj7 Dm7 Gm7 C7 Bbmaj7 Bbm F D7 Gm7 C7 Fmaj7 C7',
  tracks: [
    track(
      'vibes',
      `
      A5 - - - G5 F5 - C5 | D5 - - - - - . . | Bb5 - - - A5 G5 - D5 | E5 - - - - - . . |
      C5 - F5 - A5 - C6 - | A5 - - G5 F5 - D5 - | G5 - Bb5 - D6 - Bb5 - | G5 - - - - - E5 G5 |
      D6 - - - C6 Bb5 - F5 | Db6 - - - C6 Bb5 - F5 | C6 - - - A5 - F5 - | F#5 - - - A5 - - . |
      Bb5 - A5 - G5 - D5 - | E5 - G5 - Bb5 - G5 - | F5 - - - - - - - | - - . . . . . .`,
      { role: 'lead', leg: 1.1, pan: 8 },
    ),
    track('guitar', '1 5 7 5 3 5 7 5', { role: 'second', oct: 3, leg: 1.3, pan: -18 }),
    track('abass', '1 - - . 5 - 3 .', { role: 'bass', oct: 2 }),
    track('slow', '3,7 - - - - - - -', { role: 'pad', oct: 4, leg: 1, pan: 12 }),
    track('brush', 'shaker . . shaker snare . shaker .', { role: 'beat' }),
  ],
};

/** The last bus, an empty back seat and a mouth organ. */
export const lastBus: Tune = {
  bpm: 90,
  reverb: 42,
  chords: 'G Em C D G Em C D Am Em C G Am C D D7',
  tracks: [
    track(
      'harmonica',
      `
      B4 - D5 - G5 - - - | G5 F#5 - E5 B4 - - . | C5 - E5 - G5 - - E5 | D5 - - - - - . . |
      B4 - D5 - G5 - A5 B5 | B5 - G5 - E5 - - . | G5 - E5 - C5 - E5 - | F#5 - - - D5 - - . |
      C6 - - B5 A5 - E5 - | B5 - - A5 G5 - E5 - | G5 - - E5 C5 - E5 - | D5 - - - - - . . |
      E5 - A5 - C6 - B5 A5 | G5 - E5 - G5 - C6 - | A5 - F#5 - D5 - F#5 - | A5 - - - C5 - A4 -`,
      { role: 'lead', leg: 0.98, pan: -6 },
    ),
    track('guitar', '1 . 5 8 3 8 5 8', { role: 'second', oct: 3, leg: 1.5, pan: 16 }),
    track('abass', '1 - - - 5 - 3 -', { role: 'bass', oct: 2 }),
    track('brush', 'kick . shaker . snare . shaker shaker', { role: 'beat' }),
    track('kit', '. . . . . . . . | . . . . triangle . . .', { role: 'beat' }),
  ],
};

/** A music box that plays although nobody has wound it. */
export const horror: Tune = {
  bpm: 70,
  reverb: 70,
  chords: 'Am F Dm E7 Am Fm Am E7 F Dm Edim E7',
  tracks: [
    track(
      'musicbox',
      `
      A5 . E5 . C6 . B5 . | A5 . F5 . C5 . . . | D5 . F5 . A5 . G#5 . | B5 . G#5 . E5 . . . |
      E6 . C6 . A5 . B5 . | C6 . Ab5 . F5 . . . | E5 . A5 . C6 . A5 . | G#5 . B5 . D6 . . . |
      C6 . A5 . F5 . A5 . | F6 . D6 . A5 . . . | E5 . G5 . Bb5 . G5 . | G#5 . . . E5 . . .`,
      { role: 'lead' },
    ),
    track('slow', '1 - - - - - - -', { role: 'bass', oct: 2, leg: 1 }),
    track('goblins', '. . . . . . . . | 5 - - - - - - -', { role: 'pad', oct: 3 }),
    track('tremolo', '3 - - - 5 - - - | 8 - - - 5 - - -', { role: 'pad', oct: 4, leg: 1, only: [6, 12], pan: -16 }),
    track('taiko', '. . . . . . . . | . . . . . . C3 C3', { role: 'beat' }),
  ],
};

/** Ghosts have their ball; the bones keep time. */
export const spooks: Tune = {
  bpm: 150,
  beats: 3,
  reverb: 60,
  chords: 'Dm Dm A7 A7 A7 A7 Dm Dm Dm D7 Gm Gm Edim A7 Dm Dm Bb Bb F F C7 C7 F A7 Dm D7 Gm Gm Edim A7 Dm A7',
  tracks: [
    track(
      'whistle',
      `
      A5 - - | F5 - E5 | G5 - - | E5 - C#5 | A4 - C#5 | E5 - G5 | F5 - - | - . . |
      A5 - - | C6 - A5 | Bb5 - - | G5 - D5 | E5 - G5 | C#5 - E5 | D5 - - | - . .`,
      { role: 'lead', leg: 1, only: [0, 16], pan: -8 },
    ),
    track('xylo', 'D5 F5 Bb5 | D6 . . | C5 F5 A5 | C6 . . | E5 G5 Bb5 | C6 . Bb5 | A5 . F5 | E5 . C#5', {
      role: 'lead',
      only: [16, 24],
      pan: 14,
    }),
    track('whistle', 'D6 - - | C6 - A5 | Bb5 - - | A5 - G5 | E5 - G5 | C#5 - E5 | D5 - - | - . .', {
      role: 'lead',
      leg: 1,
      only: [24, 32],
      pan: -8,
    }),
    track('pizz', '1 . . | 5 . .', { role: 'bass', oct: 2 }),
    track('bassoon', '. x x', { role: 'chords', oct: 3, leg: 0.4, pan: 10 }),
    track('xylo', '. . . | . 8 5 | . . . | . 5 3', { role: 'second', oct: 5, leg: 0.3, only: [0, 16], pan: 22 }),
    track('temple', 'D4 . . | Bb3 . Bb3', { role: 'beat' }),
  ],
};
