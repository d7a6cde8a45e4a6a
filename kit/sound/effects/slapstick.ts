/** Comic gestures: blows, falls, surprises, and the music of a raised eyebrow. */
import { gm, hiss, type LayeredSound, rep, smp, tone } from '../recipe.ts';

/**
 * Each entry is a class followed by layers that start together unless `at` delays them, and the
 * sound lasts until its latest layer ends. In `fall` the whistle slides down 20 semitones and is
 * over at 0.9 + 0.05 = 0.95, just when the tone and hiss of the landing start, so a change to its
 * `len` or `tail` must move both `at` values too. `sneak` plays one line in two octaves and needs
 * the same `step` in both; its '-' holds a place, putting the last note at 6 × 0.13 = 0.78.
 * `heart` spreads `rep`, which returns a list, into beats at 0 and 0.24.
 */
export const slapstick = {
  swipe: ['fx', hiss({ f: [500, 3800], t: 0.22, a: 0.09, q: 1.4, k: 1.6 })],
  swoosh: ['fx', smp('perc_swoosh', { t: 0.28 })],
  pop: ['fx', tone({ f: [260, 1150], t: 0.06, a: 0.003, k: 1 }), hiss({ f: [2500, 1500], t: 0.015, vol: 0.3 })],
  boing: [
    'fx',
    tone({ f: [270, 540], t: 0.7, wave: 'saw', vib: [11, 4], k: 1.6, vol: 0.5 }),
    gm('fret', 'C4', { len: 0.2, vel: 50 }),
  ],
  bonk: [
    'fx',
    gm('temple', 'C4', { len: 0.15, vel: 115, tail: 0.2, vol: 1.6 }),
    gm('wood', 'F4', { len: 0.1, vel: 100, tail: 0.1 }),
    tone({ f: [420, 200], t: 0.12, vol: 0.6 }),
  ],
  slap: [
    'fx',
    smp('perc_snap2', { rate: 0.8, t: 0.2 }),
    hiss({ f: [1800, 700], t: 0.09, q: 0.8, vol: 0.9 }),
    tone({ f: [220, 90], t: 0.08, vol: 0.7 }),
  ],
  punch: ['fx', tone({ f: [260, 80], t: 0.16, k: 2, vol: 0.7 }), hiss({ f: [1700, 420], t: 0.11, q: 0.8, vol: 1.8 })],
  fall: [
    'fx',
    gm('whistle', 'C6', { len: 0.9, vel: 90, bend: [0, -20], tail: 0.05 }),
    tone({ f: [300, 90], t: 0.18, at: 0.95, vol: 0.5 }),
    hiss({ f: [1400, 350], t: 0.14, at: 0.95, vol: 0.7 }),
  ],
  rise: ['fx', gm('whistle', 'C5', { len: 0.6, vel: 90, bend: [0, 17], tail: 0.15 })],
  sneak: [
    'fx',
    gm('pizz', 'C4 Eb4 D4 F4 Eb4 - B3', { step: 0.13, len: 0.12, vel: 90, tail: 0.25, vol: 0.35 }),
    gm('pizz', 'C5 Eb5 D5 F5 Eb5 - B4', { step: 0.13, len: 0.12, vel: 90, tail: 0.25 }),
  ],
  question: ['fx', gm('bassoon', 'C4 F#4', { step: 0.16, len: 0.16, vel: 90, tail: 0.2 })],
  shock: [
    'fx',
    gm('hit', 'C4', { len: 0.35, vel: 105, tail: 0.5 }),
    gm('tremolo', 'B4,C5', { at: 0.1, len: 0.7, vel: 80, tail: 0.3 }),
  ],
  sting: [
    'fx',
    gm('tremolo', 'C5,F#5,B5', { len: 0.9, vel: 105, tail: 0.5 }),
    gm('taiko', 'C3', { len: 0.4, vel: 110, tail: 0.6 }),
  ],
  magic: [
    'fx',
    gm('celesta', 'C6 E6 G6 B6 D7 G7', { step: 0.05, len: 0.4, vel: 75, tail: 0.8 }),
    gm('harp', 'C5 D5 E5 G5 A5 C6 D6 E6', { step: 0.035, len: 0.5, vel: 70 }),
  ],
  heart: [
    'fx',
    ...rep(
      2,
      0.24,
      tone({ f: [150, 75], t: 0.16, k: 1.5, wave: 'saw' }),
      hiss({ f: [520, 300], t: 0.09, q: 1.5, vol: 1.2 }),
    ),
  ],
} satisfies Record<string, LayeredSound>;
