/** Noises that people make without words. */
import { gm, hiss, type LayeredSound, rep, smp, tone, vox } from '../recipe.ts';

/**
 * A voice with fewer points than syllables spreads them over the whole layer: `laugh` falls from
 * 300 to 235 across five, while the single syllable of `yawn` follows its three points itself.
 * `sneeze` has three slots of 0.25 s, and its hiss at 0.6 bursts within the last. `snore` whistles
 * at 1, after 0.9 s of breath. `kidsYay` and `crowd` become many people through small differences
 * in pitch, `scale` and start; equal values would sound like one louder voice. The last voice of
 * `crowd` starts at 0.52 and runs to 2.92, past its loop of 2.4.
 */
export const people = {
  laugh: ['fx', vox('a a a a a', { f: [300, 235], t: 0.62, gap: 0.5, on: 'h' })],
  cry: ['fx', vox('ua ua ua', { f: [430, 330], t: 1.5, gap: 0.25, scale: 1.3, vib: [7, 0.5] })],
  scream: ['fx', vox('a', { f: [520, 760], t: 0.75, scale: 1.2, vib: [9, 0.6] })],
  gasp: ['fx', vox('a', { f: [260, 420], t: 0.3, breath: 3 })],
  hmm: ['fx', vox('m m', { f: [150, 125], t: 0.6, gap: 0.15 })],
  cough: ['fx', vox('o a', { f: [190, 130], t: 0.45, gap: 0.45, breath: 2, on: 'k' })],
  sneeze: [
    'fx',
    vox('a a i', { f: [210, 330], t: 0.75, gap: 0.2, breath: 0.8, on: 'h' }),
    hiss({ f: [4200, 2600], t: 0.22, at: 0.6, q: 0.8, vol: 0.5 }),
  ],
  burp: ['fx', smp('misc_burp', { t: 0.79 })],
  snore: [
    'fx',
    vox('o', { f: [75, 95], t: 0.9, breath: 1, growl: 0.5 }),
    gm('whistle', 'E5', { at: 1, len: 0.6, vel: 45, bend: [0, -5], tail: 0.1 }),
  ],
  eat: ['fx', ...rep(3, 0.2, hiss({ f: [2400, 900], t: 0.08, q: 1.3 }), tone({ f: [180, 120], t: 0.06, vol: 0.4 }))],
  drink: ['fx', ...rep(4, 0.17, tone({ f: [280, 620], t: 0.1, a: 0.02 }))],
  kiss: [
    'fx',
    tone({ f: [700, 1900], t: 0.07, a: 0.03, k: 0.7 }),
    hiss({ f: [3000, 4200], t: 0.05, at: 0.03, q: 3, vol: 0.5 }),
  ],
  yawn: ['fx', vox('aou', { f: [230, 290, 150], t: 1.3, breath: 0.6 })],
  fart: ['fx', vox('o u', { f: [95, 140, 80], t: 0.55, growl: 1.6, breath: 0.4, scale: 0.9 })],
  kidsYay: [
    'fx',
    vox('iEE', { f: [380, 560, 480], t: 0.8, scale: 1.35 }),
    vox('iEE', { f: [340, 500, 430], t: 0.8, scale: 1.28, at: 0.05 }),
    vox('iEE', { f: [420, 610, 540], t: 0.7, scale: 1.4, at: 0.1 }),
  ],
  crowd: [
    'bed:2.4',
    ...[0, 1, 2, 3, 4].map((i) =>
      vox('a o e a u o a e', {
        f: [120 + i * 37, 100 + i * 41],
        t: 2.4,
        gap: 0.25,
        at: i * 0.13,
        scale: 1 + i * 0.07,
        breath: 0.6,
      }),
    ),
  ],
  steps: [
    'fx',
    ...rep(
      4,
      0.42,
      gm('wood', 'G3', { len: 0.08, vel: 70, tail: 0.08 }),
      hiss({ f: [900, 420], t: 0.07, q: 1, vol: 1 }),
    ),
  ],
  ghost: ['fx', vox('uou', { f: [300, 520, 280], t: 1.6, scale: 1.2, vib: [5, 0.5], breath: 0.8 })],
} satisfies Record<string, LayeredSound>;
