/** Tunes for busy hands and feet: gears, chases, crowds and parades. */
import { type Tune, track } from '../tune.ts';

/** Clockwork, with an oboe that winds it up. */
export const tinker: Tune = {
  bpm: 132,
  reverb: 20,
  chords: 'Am E7 Am E7 F C Dm E7 Am E7 Am A7 Dm Am E7 Am',
  tracks: [
    track(
      'oboe',
      `
      A4 C5 E5 C5 A5 . E5 . | G#4 B4 E5 B4 D5 . B4 . | A4 C5 E5 C5 A5 . G5 . | F5 E5 D5 C5 B4 . . . |
      C5 F5 A5 F5 C6 . A5 . | G5 . E5 . C5 . E5 . | D5 F5 A5 F5 D5 . F5 . | E5 . G#5 . B5 . . . |
      C6 . B5 A5 E5 . A5 . | B5 . A5 G#5 E5 . . . | A5 . G5 F5 E5 . C5 . | C#5 E5 G5 E5 A5 . G5 . |
      F5 . A5 . D6 . C6 A5 | E5 . A5 . C6 . B5 A5 | G#5 B5 E5 G#5 D5 E5 B4 D5 | C5 . A4 . . . E4 .`,
      { role: 'lead', leg: 0.55, pan: -6 },
    ),
    track('xylo', '8 5 3 5 8 5 3 5', { role: 'second', oct: 5, leg: 0.4, only: [8, 16], pan: 22 }),
    track('pizz', '. x . x . x . x', { role: 'chords', oct: 4, leg: 0.5, pan: -20 }),
    track('tuba', '1 . 5 . 1 . 3 5', { role: 'bass', oct: 2, leg: 0.6 }),
    track('kit', 'block blockl blockl block blockl blockl block blockl', { role: 'beat' }),
    track('kit', '. . . . . . . . | . . . . . . cowbell .', { role: 'beat' }),
  ],
};

/** Running, with a xylophone at one's heels. */
export const chase: Tune = {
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

/** A clarinet haggles with an accordion, and the whole bazaar joins in. */
export const market: Tune = {
  bpm: 144,
  chords: 'Dm Dm Gm Dm A7 A7 Dm A7 F C7 F A7 Dm Gm A7 Dm',
  tracks: [
    track(
      'clarinet',
      `
      D5 E5 F5 D5 A5 . A5 . | G#5 A5 . F5 D5 . . . | G5 A5 Bb5 G5 D6 . Bb5 . | A5 G5 F5 E5 D5 . . . |
      C#5 E5 G5 E5 A5 . G5 . | E5 F5 E5 C#5 A4 . . . | D5 F5 A5 F5 D6 . A5 . | G5 F5 E5 . A5 . . . |
      C6 . A5 C6 F5 . A5 . | Bb5 . G5 Bb5 E5 . G5 . | A5 . F5 A5 C6 . A5 . | G5 E5 C#5 E5 A5 . . . |
      D6 C#6 D6 A5 F5 . D5 . | Bb5 A5 Bb5 G5 D5 . G5 . | A5 G5 F5 E5 C#5 E5 A4 C#5 | D5 . A4 . D5 . . .`,
      { role: 'lead', leg: 0.75, pan: 8 },
    ),
    track('accordion', '. x . x . x . x', { role: 'chords', oct: 4, leg: 0.4, pan: -18 }),
    track('accordion', '. . . . . . . . | . . . . 5 6 8 .', { role: 'second', oct: 4, only: [0, 8], pan: -18 }),
    track('tuba', '1 . 5 . 1 . 5 3', { role: 'bass', oct: 2, leg: 0.7 }),
    track('kit', 'kick . tambourine . kick . tambourine tambourine', { role: 'beat' }),
  ],
};

/** Tin soldiers, or a kindergarten that takes itself for them. */
export const parade: Tune = {
  bpm: 116,
  reverb: 24,
  chords: 'C G7 C C F C D7 G C G7 C C F C G7 C',
  tracks: [
    track(
      'recorder',
      `
      G5 . G5 E5 C5 . E5 . | D5 E5 F5 D5 B4 . . . | C5 . E5 . G5 A5 G5 . | E5 . G5 . C6 . . . |
      A5 . A5 F5 C6 . A5 . | G5 A5 G5 E5 C5 . . . | D5 E5 F#5 A5 D6 . C6 . | B5 . G5 . D5 . . . |
      C6 . G5 E5 C6 . G5 . | B5 C6 B5 A5 G5 . F5 . | E5 F5 G5 E5 C6 . E6 . | E6 D6 C6 . G5 . . . |
      A5 C6 . A5 F5 . A5 . | G5 C6 . G5 E5 . G5 . | F5 E5 D5 . G5 . B5 . | C6 . G5 . C5 . . .`,
      { role: 'lead', leg: 0.7, pan: 6 },
    ),
    track('glock', '8 . . . 5 . . . | 3 . . . 5 . 3 .', { role: 'second', oct: 5, only: [8, 16], pan: 22 }),
    track('tuba', '1 . 5 . | 1 . 5 3', { role: 'bass', oct: 2, leg: 0.5 }),
    track('brass', '. x . x', { role: 'chords', oct: 3, leg: 0.35, pan: -16 }),
    track(
      'kit',
      'snare . . . snare . snare snare snare . . . snare . . . | snare . snare snare snare . snare snare snare . snare . snare . . .',
      { role: 'beat' },
    ),
    track('kit', 'kick . kick .', { role: 'beat' }),
  ],
};
