/** Tunes for company: menus, dance floors, offices, courts and feasts. */
import { type Tune, track } from '../tune.ts';

/** All menus. */
export const menu: Tune = {
  bpm: 112,
  chords: 'C G Am Em F C Dm G F G Em Am Dm G C C',
  tracks: [
    track(
      'marimba',
      `
      E5 . G5 G5 . E5 D5 . | D5 . G5 - D5 . . . | C5 . E5 E5 . A5 G5 . | G5 . E5 - G5 . . . |
      A5 . A5 G5 . A5 C6 . | G5 . E5 - C5 . . . | D5 . F5 F5 . A5 F5 . | G5 . D5 - G5 . . . |
      C6 . A5 A5 . F5 A5 . | B5 . G5 - D5 . . . | G5 . E5 E5 . B5 G5 . | A5 . E5 - A5 . . . |
      F5 . D5 D5 . A5 F5 . | G5 . B5 B5 . D6 B5 . | C6 . G5 G5 . E5 G5 . | C6 . . . . . G5 .`,
      { role: 'lead', pan: 6 },
    ),
    track(
      'glock',
      `
      C6 . A5 . . . . . | B5 . G5 . . . . . | . . . . . B5 G5 . | A5 . . . . . . . |
      . . . . . . . . | . . . . . D6 B5 . | C6 . . . . . . . | C6 . E6 . G6 . . .`,
      { role: 'second', only: [8, 16], pan: 20 },
    ),
    track('uke', '. . x . . . x x', { role: 'chords', oct: 4, strum: 0.012, pan: -22, leg: 0.7 }),
    track('abass', '1 . . 1 5 . . .', { role: 'bass', oct: 2 }),
    track('pizz', '. . . . . . . . | . . . . . 5 3 1', { role: 'second', oct: 4, pan: 24 }),
    track('brush', 'kick . shaker . snare . shaker shaker', { role: 'beat' }),
    track('kit', '. . . . . . . . | . . . . . . block blockl', { role: 'beat' }),
  ],
};

/** Lights, strings and a bass in octaves. */
export const disco: Tune = {
  bpm: 120,
  chords: 'Am F C G Am F Dm E7 F G Em Am F G E7 E7',
  tracks: [
    track(
      'strings',
      `
      E5 . C5 D5 . E5 . A5 | - . A5 G5 . F5 . C5 | E5 . E5 G5 . E5 . C5 | D5 - - . . . . . |
      E5 . C5 D5 . E5 . A5 | - . C6 A5 . F5 . A5 | D6 . C6 A5 . F5 . D5 | E5 - - . G#5 - - . |
      A5 - - - C6 - A5 - | B5 - - - D6 - B5 - | G5 - - - B5 - G5 - | A5 - E5 - C5 - . . |
      A5 - - - C6 - A5 - | B5 - - - D6 - G5 - | G#5 . B5 . D6 . B5 . | E5 . . . . . . .`,
      { role: 'lead', leg: 0.85 },
    ),
    track('fbass', '1 8 1 8 1 8 5 8', { role: 'bass', oct: 2, leg: 0.6 }),
    track('epiano', '. x . x . x x .', { role: 'chords', oct: 4, leg: 0.6, pan: -18 }),
    track('brass', '. . . . . . . . | . . . . . . x x', { role: 'second', oct: 4, leg: 0.4, pan: 18 }),
    track('kit', 'kick,hat open kick,claps open', { role: 'beat' }),
  ],
};

/** An office piano that was a bar piano once. */
export const office: Tune = {
  bpm: 104,
  swing: 0.18,
  reverb: 24,
  chords: 'C A7 D7 G7 C A7 D7 G7 F Fm C A7 D7 G7 C G7',
  tracks: [
    track(
      'piano',
      `
      E5 G5 . E5 G5 . C6 . | C#6 A5 . G5 E5 . C#5 . | F#5 A5 . F#5 A5 . C6 . | B5 G5 . F5 D5 . B4 . |
      E5 G5 . E5 G5 . C6 . | E6 C#6 . A5 G5 . E5 . | D5 F#5 A5 C6 . A5 F#5 . | G5 . B5 . D6 . . . |
      C6 A5 . C6 A5 . F5 . | C6 Ab5 . C6 Ab5 . F5 . | G5 E5 . G5 E5 . C5 . | E5 G5 . C#6 A5 . G5 . |
      F#5 . A5 D6 . C6 A5 . | B5 . A5 G5 . F5 D5 . | C5 E5 G5 . C6 . . . | G5 . A5 . B5 . . .`,
      { role: 'lead', leg: 0.8, pan: -6 },
    ),
    track('piano', '. . x . . . x .', { role: 'chords', oct: 3, leg: 0.45, pan: 8 }),
    track('tuba', '1 . . . 5 . . . | 3 . . . 5 . . .', { role: 'bass', oct: 2, leg: 0.7 }),
    track('clarinet', '. . . . . . . . | . . . . 8 7 5 .', { role: 'second', oct: 4, only: [8, 16], pan: 22 }),
    track('brush', 'kick . snare . kick shaker snare .', { role: 'beat' }),
    // the typewriter at the next desk
    track('kit', '. . . . . . . . | . . . . rim rim rim triangle', { role: 'beat' }),
  ],
};

/** Powdered wigs, or whoever thinks that he wears one: a minuet. */
export const court: Tune = {
  bpm: 118,
  beats: 3,
  chords: 'C F G7 C Am D7 G G G7 C F C Dm G7 C C Am E7 Am A7 Dm G7 C G7',
  tracks: [
    track(
      'harpsichord',
      `
      E5 - G5 F5 E5 D5 | F5 - A5 - C6 - | B5 - G5 F5 E5 D5 | E5 - C5 - - . |
      A5 - C6 B5 A5 G5 | F#5 - A5 - D5 - | G5 F#5 G5 A5 B5 C6 | D6 - G5 - - . |
      D6 - B5 A5 G5 F5 | E5 - G5 - C6 - | A5 - C6 A5 F5 A5 | G5 - E5 - C5 - |
      F5 E5 F5 G5 A5 F5 | B4 - D5 - G5 F5 | E5 - C5 D5 E5 G5 | C5 - - - . . |
      C6 - B5 A5 E5 - | B5 - A5 G#5 E5 - | A5 B5 C6 A5 E5 C5 | C#5 - E5 - G5 - |
      F5 - A5 G5 F5 E5 | D5 - F5 E5 D5 B4 | C5 - E5 - G5 - | F5 - D5 - B4 -`,
      { role: 'lead', pan: -6 },
    ),
    track('cello', '1 3 5 | 8 5 3', { role: 'bass', oct: 2, leg: 0.7 }),
    track('harpsichord', '. x x', { role: 'chords', oct: 3, leg: 0.6, pan: 12 }),
    track('oboe', '3 - - | 5 - 3', { role: 'second', oct: 5, leg: 0.95, only: [16, 24], pan: 20 }),
    track('kit', 'tambourine . . | . . .', { role: 'beat' }),
  ],
};

/** New Year and processions: two strings, a drum and the whole street. */
export const feast: Tune = {
  bpm: 126,
  chords: 'G G Em D G C Am D Em Em C G Am C D G',
  tracks: [
    track(
      'fiddle',
      `
      G5 - B5 A5 G5 E5 D5 - | G5 A5 B5 D6 B5 - . . | E6 - D6 B5 G5 A5 B5 - | A5 - - - D5 - . . |
      B5 - D6 B5 G5 A5 B5 - | G5 - A5 G5 E5 - D5 - | A4 - D5 E5 A5 G5 E5 - | D5 - - - - . . . |
      B5 B5 . G5 E5 - . . | B5 B5 . D6 B5 - . . | G5 G5 . A5 G5 - E5 - | D5 E5 G5 A5 B5 - . . |
      A5 - B5 A5 E5 - G5 - | E5 G5 E5 D5 E5 - G5 - | A5 - D6 - A5 B5 A5 G5 | G5 - - - . . . .`,
      { role: 'lead', leg: 0.92, pan: 6 },
    ),
    track('koto', '8 5 . 8 5 . 8 .', { role: 'second', oct: 4, pan: -18 }),
    track('bamboo', '. . . . . . . . | . . . . 5 6 8 .', { role: 'second', oct: 5, only: [8, 16], pan: 20 }),
    track('abass', '1 . . 1 5 . 1 .', { role: 'bass', oct: 2 }),
    track('taiko', 'C3 . . C3 . . C3 . | C3 . . C3 . C3 C3 C3', { role: 'beat' }),
    track('kit', 'block . block block . block . . | block . block block block . splash .', { role: 'beat' }),
  ],
};
