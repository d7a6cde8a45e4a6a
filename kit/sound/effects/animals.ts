/** Animals, most of them made by the same throat as the people. */
import { gm, type LayeredSound, rep, smp, tone, vox } from '../recipe.ts';

/**
 * The first string of an entry is its class, the rest are layers mixed together. Where a voice has
 * as many pitch points as syllables, each point belongs to one of them: the 760 of `chicken` is
 * its last cry, sliding from 820.8 to 699.2. Adding a syllable without a point would change the
 * melody of all. `bee` loops after 1.4 s though its tone lasts 1.6; with `k` 0 that tone stays
 * level between soft ends.
 */
export const animals = {
  bird: ['fx', gm('bird', 'C5', { len: 1, vel: 95, tail: 0.3 })],
  cat: ['fx', vox('iau', { f: [430, 640, 380], t: 0.65, scale: 1.55 })],
  dog: ['fx', vox('ua ua', { f: [330, 190], t: 0.46, gap: 0.45, scale: 1.05, breath: 0.8, growl: 0.3 })],
  cow: ['fx', vox('mou', { f: [105, 150, 100], t: 1.3, scale: 0.72 })],
  duck: ['fx', vox('ae ae ae', { f: [250, 205], t: 0.62, gap: 0.35, scale: 1.25, growl: 0.7, on: 'k' })],
  chicken: ['fx', vox('o o o e', { f: [430, 420, 400, 760], t: 0.95, gap: 0.4, scale: 1.5, on: 'k' })],
  pig: ['fx', vox('o o', { f: [120, 165], t: 0.55, gap: 0.3, breath: 1.5, growl: 1 })],
  sheep: ['fx', vox('me', { f: [300, 265], t: 0.85, scale: 1.15, trem: [8, 0.7] })],
  frog: ['fx', vox('ua ua', { f: [135, 220], t: 0.6, gap: 0.35, scale: 1.15, growl: 1 })],
  mouse: ['fx', ...rep(3, 0.11, tone({ f: [2100, 2800], t: 0.06, a: 0.01, k: 1 }))],
  bee: ['bed:1.4', tone({ f: [215, 235], t: 1.6, wave: 'saw', vib: [5, 0.8], a: 0.2, k: 0, vol: 0.5 })],
  crow: ['fx', smp('misc_crow', { t: 0.48 }), smp('misc_crow', { t: 0.48, at: 0.55, rate: 0.95, vol: 0.8 })],
  horse: [
    'fx',
    ...rep(
      3,
      0.36,
      gm('wood', 'C5 G4', { step: 0.1, len: 0.06, vel: 105, tail: 0.06 }),
      gm('wood', 'C4', { at: 0.2, len: 0.06, vel: 110, tail: 0.06 }),
    ),
  ],
} satisfies Record<string, LayeredSound>;
