/** What the game says to the player: found, right, wrong, won, lost, earned. */
import { gm, hiss, type LayeredSound, rep, tone } from '../recipe.ts';

/** One note higher with each: who arrives in a row that fills. */
const SCALE = ['C5', 'D5', 'E5', 'F5', 'G5', 'A5', 'B5', 'C6', 'E6'];
/**
 * Names come from the place in the list: `note1` is C5, `note8` is C6, and `note9` skips D6 for
 * E6. Putting a note in the middle would rename all after it. The return type on the callback
 * makes each pair a name and a checked recipe; without it the arrays would widen and no longer fit
 * `LayeredSound`.
 */
const notes = Object.fromEntries(
  SCALE.map((note, i): [string, LayeredSound] => [
    `note${i + 1}`,
    [
      'fx',
      gm('uke', note, { len: 0.3, vel: 100, tail: 0.4 }),
      gm('vibes', note, { len: 0.4, vel: 80, tail: 0.5, vol: 0.6 }),
    ],
  ]),
);

/**
 * Lines of notes take one `step` for each entry, with `-` taking one too, and later layers are
 * placed by that count. The first brass line of `win` has eight steps of 0.11, so the final chord
 * and the bells start at 0.88, where the ninth timpani step also falls. In `lose` three steps of
 * 0.3 lead to the long note at 0.9, together with the fourth of the tuba. In `right` the bells
 * join the fourth marimba note at 0.24. The last stroke of `drumroll` begins at 1.375, just ahead
 * of the splash at 1.45. A new `step` needs new `at` values.
 */
export const rewards = {
  ...notes,
  suc: [
    'fx',
    gm('marimba', 'G5 C6 E6', { step: 0.065, len: 0.25, vel: 95, tail: 0.35 }),
    gm('glock', 'E6', { at: 0.13, len: 0.3, vel: 60, tail: 0.5 }),
  ],
  right: [
    'win',
    gm('marimba', 'C5 E5 G5 C6', { step: 0.08, len: 0.3, vel: 100, tail: 0.5 }),
    gm('glock', 'G5 - - C6,E6', { step: 0.08, len: 0.5, vel: 75, tail: 0.7 }),
    gm('pizz', 'C3 - - C4', { step: 0.08, len: 0.3, vel: 95, vol: 0.35 }),
  ],
  error: [
    'fx',
    gm('bassoon', 'Bb3 A3', { step: 0.17, len: 0.14, vel: 100, tail: 0.15 }),
    gm('pizz', 'Bb4 A4', { step: 0.17, len: 0.2, vel: 100 }),
  ],
  win: [
    'win',
    gm('brass', 'C4,E4,G4 - C4,E4,G4 C4,E4,G4 E4,G4,C5 - - -', { step: 0.11, len: 0.2, vel: 85, tail: 0.3 }),
    gm('brass', 'G4,C5,E5', { at: 0.88, len: 0.8, vel: 88, tail: 0.8 }),
    gm('glock', 'C6 E6 G6 C7', { at: 0.88, step: 0.07, len: 0.6, vel: 75, tail: 0.8 }),
    gm('timpani', 'C3 - C3 C3 G2 - - - C3', { step: 0.11, len: 0.4, vel: 90, vol: 0.45 }),
  ],
  lose: [
    'fx',
    gm('mute', 'G4 F#4 F4', { step: 0.3, len: 0.26, vel: 95, tail: 0.1 }),
    gm('mute', 'E4', { at: 0.9, len: 0.85, vel: 98, bend: [0, -2.5], tail: 0.3 }),
    gm('tuba', 'C3 B2 Bb2 A2', { step: 0.3, len: 0.26, vel: 80, vol: 0.3 }),
  ],
  hint: ['fx', gm('celesta', 'E5 A5 B5 E6', { step: 0.08, len: 0.4, vel: 80, tail: 0.7 })],
  star: [
    'fx',
    gm('celesta', 'E5 B5', { step: 0.07, len: 0.4, vel: 95, tail: 0.5 }),
    gm('glock', 'E5 B5', { step: 0.07, len: 0.3, vel: 50, vol: 0.3 }),
  ],
  coin: [
    'ui',
    gm('celesta', 'B5 E6', { step: 0.07, len: 0.25, vel: 100, tail: 0.4 }),
    gm('glock', 'B4 E5', { step: 0.07, len: 0.2, vel: 50, tail: 0.3, vol: 0.3 }),
  ],
  reward: [
    'win',
    gm('celesta', 'C5 E5 G5 C6 E6,C6', { step: 0.09, len: 0.5, vel: 95, tail: 0.9 }),
    gm('harp', 'C4 G4 C5 E5 G5', { step: 0.045, len: 0.7, vel: 80, vol: 0.5 }),
  ],
  key: [
    'fx',
    gm('celesta', 'A5 D6', { step: 0.06, len: 0.2, vel: 90, tail: 0.4 }),
    ...rep(3, 0.07, hiss({ f: [3800, 3200], t: 0.05, q: 9, vol: 0.4 })),
  ],
  unlock: [
    'fx',
    hiss({ f: [2600, 1800], t: 0.04, q: 3, vol: 0.9 }),
    gm('wood', 'C4', { at: 0.09, len: 0.1 }),
    gm('celesta', 'G5 C6 E6', { at: 0.16, step: 0.07, len: 0.35, vel: 85, tail: 0.6 }),
  ],
  merge: [
    'fx',
    tone({ f: [300, 900], t: 0.16, a: 0.03, k: 0.8, vol: 0.6 }),
    gm('celesta', 'G5,C6,E6', { at: 0.15, len: 0.3, vel: 95, tail: 0.4 }),
  ],
  applause: [
    'fx',
    gm('clap', 'C5', { len: 2.2, vel: 100, tail: 0.6 }),
    gm('clap', 'F5', { len: 2, at: 0.1, vel: 80, tail: 0.6 }),
  ],
  cheer: [
    'fx',
    gm('clap', 'E5', { len: 1.6, vel: 95, tail: 0.5 }),
    gm('voice', 'E4,G4,C5', { len: 0.9, vel: 85, bend: [-3, 2], tail: 0.4, vol: 0.6 }),
  ],
  tada: [
    'win',
    gm('brass', 'G4,B4,D5 - G4,C5,E5', { step: 0.12, len: 0.13, vel: 95 }),
    gm('brass', 'G4,C5,E5', { at: 0.26, len: 0.7, vel: 96, tail: 0.5 }),
  ],
  drumroll: [
    'fx',
    ...rep(26, 0.055, gm('brush', 'snare', { len: 0.05, vel: 70, tail: 0.05 })),
    gm('kit', 'splash', { at: 1.45, len: 0.5, vel: 95, tail: 0.6 }),
  ],
} satisfies Record<string, LayeredSound>;
