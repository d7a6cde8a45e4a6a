/** Things in a house, and tools at work. */
import { gm, hiss, type LayeredSound, rep, smp, tone } from '../recipe.ts';

/**
 * `rep` adds the start of its round to each layer's own `at`, so the back strokes of `saw` fall at
 * 0.16, 0.48 and 0.80. `clock` repeats after the one second in 'bed:1', which its two rounds of
 * 0.5 fill exactly with ticks at 0, 0.25, 0.5 and 0.75; change the rounds and the class together.
 * Its D4 and Bb3 are the outermost keys `gm` accepts for temple; beyond them it throws while this
 * module loads. In `phone` nine strokes 0.05 apart ring out at 0.4 + 0.05 + 0.12 = 0.57, leaving
 * 0.18 of silence before the second ring at 0.75.
 */
export const things = {
  knock: [
    'fx',
    ...rep(
      3,
      0.19,
      gm('wood', 'E4', { len: 0.08, vel: 115, tail: 0.12, vol: 1.5 }),
      hiss({ f: [1100, 500], t: 0.05, q: 1.5, vol: 0.9 }),
      tone({ f: [330, 160], t: 0.07, vol: 0.6 }),
    ),
  ],
  door: ['fx', smp('perc_door', { t: 2.25 })],
  creak: [
    'fx',
    tone({ f: [210, 340], t: 0.9, wave: 'saw', trem: [31, 1], k: 0.6, a: 0.1, vol: 0.5 }),
    tone({ f: [630, 1010], t: 0.9, trem: [31, 1], k: 0.6, a: 0.1, vol: 0.4 }),
  ],
  hammer: [
    'fx',
    ...rep(
      2,
      0.28,
      gm('bells', 'G6', { len: 0.04, vel: 60, tail: 0.1 }),
      gm('wood', 'E4', { len: 0.1, vel: 115, tail: 0.15 }),
      hiss({ f: [2800, 1600], t: 0.05, q: 2 }),
    ),
  ],
  saw: [
    'fx',
    ...rep(
      3,
      0.32,
      hiss({ f: [1300, 2100], t: 0.15, a: 0.04, q: 2, k: 0.7, trem: [48, 0.7] }),
      hiss({ f: [1900, 1100], t: 0.14, at: 0.16, a: 0.04, q: 2, k: 0.7, trem: [44, 0.7], vol: 0.7 }),
    ),
  ],
  cut: [
    'fx',
    ...rep(
      2,
      0.14,
      hiss({ f: [2600, 3600], t: 0.07, a: 0.01, q: 2.5 }),
      hiss({ f: [4200, 3200], t: 0.02, at: 0.075, q: 6, vol: 0.8 }),
    ),
  ],
  zip: ['fx', hiss({ f: [900, 3600], t: 0.35, a: 0.03, q: 5, k: 0.5, trem: [70, 0.9] })],
  rip: ['fx', hiss({ f: [1400, 3300], t: 0.4, a: 0.03, q: 1, k: 0.7, trem: [52, 0.8] })],
  sweep: ['fx', ...rep(2, 0.34, hiss({ f: [1200, 2300], t: 0.28, a: 0.12, q: 1.2, k: 1 }))],
  spray: ['fx', hiss({ f: [3000, 2500], t: 0.45, a: 0.04, q: 1.6, k: 0.6 })],
  write: ['fx', ...rep(5, 0.1, hiss({ f: [2600, 3400], t: 0.08, a: 0.02, q: 3, k: 0.8 }))],
  camera: [
    'fx',
    hiss({ f: [3400, 2600], t: 0.03, q: 2 }),
    gm('wood', 'C6', { len: 0.05, vel: 70, tail: 0.06 }),
    hiss({ f: [2600, 1700], t: 0.05, at: 0.11, q: 2 }),
    gm('wood', 'G5', { at: 0.11, len: 0.05, vel: 60, tail: 0.08 }),
  ],
  till: ['fx', smp('perc_till', { t: 1.5, rate: 0.9, fade: 0.4 })],
  glass: [
    'fx',
    gm('glock', 'C7 F#7 B6 E7', { step: 0.025, len: 0.2, vel: 80, tail: 0.5 }),
    hiss({ f: [5200, 3800], t: 0.2, q: 2, vol: 0.7 }),
  ],
  crack: [
    'fx',
    ...rep(4, 0.035, hiss({ f: [3200, 1800], t: 0.03, q: 1.5 })),
    tone({ f: [500, 260], t: 0.1, at: 0.16, vol: 0.6 }),
  ],
  cloth: ['fx', ...rep(2, 0.19, hiss({ f: [900, 2300], t: 0.2, a: 0.07, q: 0.9, k: 1.2 }))],
  squeal: ['fx', tone({ f: [1250, 1400], t: 0.8, wave: 'tri', a: 0.25, k: 0.5, vib: [7, 0.15] })],
  phone: ['fx', ...rep(2, 0.75, ...rep(9, 0.05, gm('celesta', 'E5,G#5', { len: 0.05, vel: 85, tail: 0.12 })))],
  message: ['fx', gm('marimba', 'E6 B5 E6', { step: 0.09, len: 0.15, vel: 85, tail: 0.3 })],
  doorbell: ['fx', gm('vibes', 'E5 - - C5', { step: 0.17, len: 0.6, vel: 100, tail: 0.8 })],
  clock: [
    'bed:1',
    ...rep(
      2,
      0.5,
      gm('temple', 'D4', { len: 0.05, vel: 80, tail: 0.1 }),
      gm('temple', 'Bb3', { at: 0.25, len: 0.05, vel: 60, tail: 0.1 }),
    ),
  ],
  alarm: [
    'fx',
    ...rep(
      2,
      0.5,
      ...rep(
        4,
        0.09,
        gm('xylo', 'B5', { len: 0.06, vel: 95, tail: 0.1 }),
        tone({ f: [988, 988], t: 0.07, wave: 'tri', vol: 0.3, k: 0.5 }),
      ),
    ),
  ],
} satisfies Record<string, LayeredSound>;
