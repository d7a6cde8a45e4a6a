/** Layers made from nothing: tones, noise, voices. Each begins at the first sample, whatever its place in the sound. */

import { type Syllable, utter } from '../../../src/engine/audio/throat.ts';
import type { Chance } from '../../../src/engine/core/random.ts';
import type { Layer } from '../recipe.ts';
import { rate } from './filters.ts';

/**
 * Picks the one member of the `Layer` union that has this `kind`, so each renderer sees just its
 * own fields.
 */
type Of<Kind extends Layer['kind']> = Extract<Layer, { kind: Kind }>;

const turn = 2 * Math.PI;

export function renderTone({ f, t, wave = 'sine', a = 0.004, k = 2, vib, trem }: Of<'tone'>): Float32Array {
  const length = Math.ceil(t * rate);
  let phase = 0;
  return Float32Array.from({ length }, (_, i) => {
    const time = i / rate;
    // `vib` is a speed in hertz and a depth in semitones: [7, 0.5] bends the pitch by at most half
    // a semitone each way, seven times a second.
    const tremble = vib ? 2 ** ((Math.sin(turn * vib[0] * time) * vib[1]) / 12) : 1;
    // The glide is even in pitch, not in hertz: from 200 to 800 it passes 400 halfway. Both ends
    // must be above 0.
    const hertz = f[0] * (f[1] / f[0]) ** (i / length) * tremble;
    // Phase counts turns and is summed sample by sample, so the wave stays unbroken while the
    // pitch moves. This relies on the samples being made in order.
    phase += hertz / rate;
    return shapes[wave](phase, hertz) * swell(i, length, a, k) * shiver(trem, time);
  });
}

const shapes: Record<'sine' | 'tri' | 'saw' | 'sqr', (phase: number, hertz: number) => number> = {
  sine: (phase) => Math.sin(turn * phase),
  tri: (phase) => 1 - 4 * Math.abs((phase % 1) - 0.5),
  saw: (phase, hertz) => partials(phase, hertz, 1),
  // Step 2 takes just the odd partials, which makes a square wave; step 1 takes them all, for a
  // saw.
  sqr: (phase, hertz) => partials(phase, hertz, 2),
};

/** Sharp waves as sums of sines: nothing above 9 kHz, so nothing folds back. */
function partials(phase: number, hertz: number, step: number): number {
  let sum = 0;
  // A saw at 3000 Hz gets two partials, as the third would be at 9000; one at 100 Hz gets 23.
  for (let n = 1; n * hertz < 9000 && n < 24; n += step) sum += (Math.sin(turn * n * phase) / n) * 0.6;
  return sum;
}

export function renderHiss(layer: Of<'hiss'>, chance: Chance): Float32Array {
  const { f, t, q = 1, filter, a = 0.005, k = 2, trem } = layer;
  const length = Math.ceil(t * rate);
  let low = 0;
  let band = 0;
  return Float32Array.from({ length }, (_, i) => {
    // A filter of this form becomes unstable when its frequency is high against the sample rate,
    // hence the cap.
    const hertz = Math.min(f[0] * (f[1] / f[0]) ** (i / length), 7000);
    const pull = 2 * Math.sin((Math.PI * hertz) / rate);
    // `low` and `band` carry over from sample to sample. The order counts: `high` uses their old
    // values, then `band` takes the new `high` and `low` the new `band`.
    const high = chance() * 2 - 1 - low - band / q;
    band += pull * high;
    low += pull * band;
    // Dividing by `q` keeps a narrow band from getting louder at its centre.
    return (filter === 'lp' ? low : band / q) * swell(i, length, a, k) * shiver(trem, i / rate);
  });
}

/** A stroke that dies away, or with `k` 0 a level sound with soft ends. */
function swell(i: number, length: number, a: number, k: number): number {
  const rise = i / rate / a;
  // With `k` 2 a quarter of the level is left halfway through, with `k` 1 a half. `a` is the rise
  // in seconds.
  if (k) return Math.min(1, rise) * (1 - i / length) ** k;
  return Math.sqrt(Math.min(1, rise, (length - i) / rate / a));
}

/**
 * Depth 0.7 swings the level between 0.3 and 1, starting from the middle, 0.65.
 */
const shiver = (trem: readonly [rate: number, depth: number] | undefined, time: number): number =>
  trem ? 1 - trem[1] * (0.5 + 0.5 * Math.sin(turn * trem[0] * time)) : 1;

export function renderVox(layer: Of<'vox'>): Float32Array {
  const { syllables, f, t, gap = 0, on, scale, breath, growl, vib, trem } = layer;
  // Each syllable gets an equal slot, and `gap` is the silent share at its end: two in 0.46 s with
  // `gap` 0.45 sound for about 0.127 s each.
  const each = t / syllables.length;
  const spoken: Syllable[] = syllables.map((vowels, i) => ({
    at: i * each,
    seconds: each * (1 - gap),
    vowels,
    onset: on,
    pitch: pitchOf(f, i, syllables.length),
  }));
  return utter(spoken, t, { scale, breath, growl, vibrato: vib, tremolo: trem }, rate);
}

/** A single syllable follows the points; of several each slides down a little, as voices do. */
function pitchOf(points: readonly number[], index: number, count: number): readonly number[] {
  if (count === 1) return points;
  const own = points[index] ?? 0;
  if (points.length === count) return [own * 1.08, own * 0.92];
  // The points become a melody over the whole layer. Three syllables over [430, 330] start with a
  // slide from 473 to about 365.
  return [between(points, index / count) * 1.1, between(points, (index + 1) / count) * 0.92];
}

function between(points: readonly number[], share: number): number {
  const place = share * (points.length - 1);
  // At share 1 the index stays on the last stretch and the result is the last point. A single
  // point works too: index -1 starts from 0 and goes the whole way to it.
  const index = Math.min(points.length - 2, Math.floor(place));
  const from = points[index] ?? 0;
  return from + ((points[index + 1] ?? from) - from) * (place - index);
}
