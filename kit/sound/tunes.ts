/** The music of the game: eight loops, each for a mood. All in C major or A minor and their neighbours, so that effects fit. */
import { band, type Tune, track } from './tune.ts';

/** All menus. */
const menu: Tune = {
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

/** Levels, unless they ask for another. */
const comic: Tune = {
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

/** Detectives, clocks, danger. */
const tense: Tune = {
  bpm: 100,
  chords: 'Dm Dm Bb Bb Gm Gm A7 A7 Dm Dm Bb Bb Edim Edim A7 A7',
  reverb: 45,
  tracks: [
    track('pizz', '1 . 1 3 . 1 5 .', { role: 'lead', oct: 4 }),
    track('cello', '1 - - - - - - - | - - - - - - . .', { role: 'bass', oct: 2, leg: 1 }),
    track('tremolo', 'x - - - - - - - | - - - - - - - -', { role: 'pad', oct: 4, leg: 1, pan: -14 }),
    track('temple', 'D4 . Bb3 . D4 . Bb3 .', { role: 'beat', pan: 18 }),
    track('celesta', '. . . . . . . . | . . . . A5 . G#5 . | . . . . . . . . | . . . . F5 . E5 .', {
      role: 'second',
      pan: 22,
    }),
    track('timpani', 'D3 . . . . . . . | . . . . . . D3 D3', { role: 'beat' }),
  ],
};

/** Night and ghosts. */
const horror: Tune = {
  bpm: 66,
  chords: 'Am Am Fm Fm Am Am Edim E7',
  reverb: 70,
  tracks: [
    track('musicbox', 'A5 . E5 . C6 . B5 . | A5 . G#5 . E5 . . . | Ab5 . F5 . C6 . Bb5 . | Ab5 . G5 . F5 . . .', {
      role: 'lead',
    }),
    track('slow', '1 - - - - - - - | - - - - - - - -', { role: 'pad', oct: 2, leg: 1 }),
    track('goblins', '. . . . . . . . | 5 - - - - - - -', { role: 'pad', oct: 3 }),
    track('taiko', '. . . . . . . . | . . . . . . C3 C3', { role: 'beat' }),
  ],
};

/** Running, crowds, shopping. */
const chase: Tune = {
  bpm: 152,
  chords: 'C C G7 C C C G7 C F F C C D7 G7 C C',
  tracks: [
    track(
      'xylo',
      `
      G5 E5 C5 E5 G5 . G5 . | A5 G5 F#5 G5 E5 . . . | F5 D5 B4 D5 F5 . F5 . | E5 F5 F#5 G5 C5 . . . |
      G5 E5 C5 E5 G5 . G5 . | C6 B5 A#5 B5 G5 . . . | F5 D5 B4 D5 G5 . F5 . | E5 G5 B5 C6 C6 . . . |
      A5 F5 C5 F5 A5 . A5 . | C6 B5 A#5 A5 F5 . . . | G5 E5 C5 E5 G5 . G5 . | C6 A5 G#5 G5 E5 . . . |
      F#5 A5 D5 F#5 A5 . C6 . | B5 G5 D5 F5 G5 . . . | C6 . G5 . E5 . G5 . | C5 . G5 . C6 . . .`,
      { role: 'lead' },
    ),
    track('tuba', '1 . 5 .', { role: 'bass', oct: 2 }),
    track('banjo', '. x . x', { role: 'chords', oct: 4, leg: 0.5 }),
    track('brush', 'kick snare kick snare', { role: 'beat' }),
  ],
};

/** Weddings and couples: a waltz. */
const love: Tune = {
  bpm: 132,
  beats: 3,
  chords: 'C Am Dm G C Am F G Em Am Dm G F G C C',
  tracks: [
    track(
      'accordion',
      `
      G5 - E5 | A5 - E5 | F5 - A5 | G5 - - |
      E5 - G5 | C6 - A5 | A5 - F5 | D5 - - |
      B5 - G5 | A5 - E5 | F5 - D5 | G5 - B4 |
      A5 - C6 | B5 - G5 | C6 - - | - . .`,
      { role: 'lead' },
    ),
    track('abass', '1 . .', { role: 'bass', oct: 2 }),
    track('guitar', '. x x', { role: 'chords', oct: 4, strum: 0.01 }),
  ],
};

/** Village, family, old times. */
const folk: Tune = {
  bpm: 104,
  chords: 'G G C G D Em C D G Em C G Am C Em D',
  tracks: [
    track(
      'flute',
      `
      D5 - E5 G5 - . . . | B5 A5 G5 D5 - . . . | E5 - G5 A5 - G5 E5 . | D5 - - - . . . . |
      A5 - B5 A5 - G5 E5 . | G5 - E5 D5 - . . . | E5 - D5 E5 - G5 A5 . | A5 - - - . . . .`,
      { role: 'lead' },
    ),
    track('koto', '1 . 5 8 . 5 . .', { role: 'second', oct: 4, pan: -16 }),
    track('abass', '1 . . . 5 . . .', { role: 'bass', oct: 2 }),
    track('kit', 'block . . . . . blockl .', { role: 'beat' }),
  ],
};

/** Dance and city. */
const disco: Tune = {
  bpm: 120,
  chords: 'Am F C G Am F C G',
  tracks: [
    track('fbass', '1 8 1 8 1 8 1 8', { role: 'bass', oct: 2, leg: 0.6 }),
    track('epiano', '. x . x . x x .', { role: 'chords', oct: 4 }),
    track('altosax', 'E5 . C5 D5 . E5 . . | F5 . E5 C5 . A4 . . | G5 . E5 G5 . E5 . . | D5 . B4 D5 - . . .', {
      role: 'lead',
    }),
    track('kit', 'kick,hat open kick,claps open', { role: 'beat' }),
  ],
};

/** Common music by name: `tune:comic`. The bands have no lead, for singing over them. */
export const tunes = {
  menu,
  comic,
  tense,
  horror,
  chase,
  love,
  folk,
  disco,
  discoBand: band(disco),
  folkBand: band(folk),
} satisfies Record<string, Tune>;
