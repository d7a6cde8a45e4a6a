/** The last hand on a sound: its length, its level, its edges. */
import type { SoundClass } from '../../../src/engine/art.ts';
import { highPass, mixInto, peakOf, rate, soften } from './filters.ts';
import { gainFor, levelOf } from './loudness.ts';

const levels: Record<Exclude<SoundClass, 'music'>, number> = { ui: -19, fx: -17, win: -15, bed: -25 };

/** An endless sound has this much of its own continuation before and after, so that no decoder's delay is heard. */
export const margin = 0.1;

/** Nothing leaves above this. */
const ceiling = 0.75;

/** A sound that is heard once: begins at once, lasts exactly `seconds`, and fades in the last `fade` of them. */
export function masterOnce(mix: Float32Array, kind: 'ui' | 'fx' | 'win', seconds: number, fade: number): Float32Array {
  const clean = soften(highPass(mix, 110), 7500);
  const quiet = peakOf(clean) * 0.004;
  const begin = Math.max(0, clean.findIndex((sample) => Math.abs(sample) >= quiet) - Math.round(0.001 * rate));
  const sound = new Float32Array(Math.round(seconds * rate));
  sound.set(clean.subarray(begin, begin + sound.length));
  const rise = 0.001 * rate;
  const fall = Math.min(sound.length / 4, fade * rate);
  const edged = sound.map((sample, i) => sample * Math.min(1, i / rise, (sound.length - 1 - i) / fall));
  const gain = gainTo(edged, levels[kind]);
  return edged.map((sample) => limit(sample * gain));
}

/** Gain that brings a sound to its level behind the limiter, if the limiter lets it. */
function gainTo(sound: Float32Array, level: number): number {
  const most = (ceiling * 2.5) / Math.max(1e-6, peakOf(sound));
  let gain = gainFor(level - levelOf(sound));
  for (let pass = 0; pass < 3 && gain < most; pass++) {
    const missing = level - levelOf(sound.map((sample) => limit(sample * gain)));
    if (Math.abs(missing) < 0.2) break;
    gain *= gainFor(missing);
  }
  return Math.min(gain, most);
}

/** Straight to seven tenths of the ceiling, then ever flatter. */
function limit(sample: number): number {
  const height = Math.abs(sample) / ceiling;
  return height < 0.7 ? sample : Math.sign(sample) * ceiling * (0.7 + 0.3 * Math.tanh((height - 0.7) / 0.3));
}

/** A sound that joins itself after `seconds`: what rings past the end is heard at the start. */
export function masterBed(mix: Float32Array, seconds: number): Float32Array {
  const length = Math.round(seconds * rate);
  const round = new Float32Array(length);
  for (let start = 0; start < mix.length; start += length) mixInto(round, mix.subarray(start, start + length), 1);
  // filtered in its second round, when the filters have settled
  const twice = new Float32Array(length * 2);
  twice.set(round);
  twice.set(round, length);
  const clean = soften(highPass(twice, 110), 7500).subarray(length);
  const gain = gainFor(levels.bed - levelOf(clean));
  const before = Math.round(margin * rate);
  return Float32Array.from(
    { length: length + 2 * before },
    (_, i) => (clean[(i - before + length) % length] ?? 0) * gain,
  );
}
