/** How loud a sound is to people, and to people with a phone. */
import { biquad, highPass, rate } from './filters.ts';

/** Loudness after ITU-R BS.1770 of the loudest `window` seconds; a single channel counts as heard by both ears. */
export function loudness(channels: readonly Float32Array[], window = 0.2): number {
  const width = Math.round(window * rate);
  const weighted = channels.map(weigh);
  const ears = channels.length === 1 ? 2 : 1;
  const length = weighted[0]?.length ?? 0;
  let sum = 0;
  let loudest = 0;
  const energy = (i: number) => weighted.reduce((total, channel) => total + (channel[i] ?? 0) ** 2, 0) * ears;
  for (let i = 0; i < length; i++) {
    sum += energy(i);
    if (i >= width) sum -= energy(i - width);
    loudest = Math.max(loudest, sum);
  }
  return -0.691 + 10 * Math.log10(loudest / width + 1e-12);
}

/** Loudness of a whole piece after the same standard: the mean of what is not silence, in LUFS. */
export function wholeLoudness(channels: readonly Float32Array[]): number {
  const block = Math.round(0.1 * rate);
  const weighted = channels.map(weigh);
  const ears = channels.length === 1 ? 2 : 1;
  const powers = Array.from({ length: Math.floor((weighted[0]?.length ?? 0) / block) }, (_, i) => {
    let sum = 0;
    for (const channel of weighted)
      for (const sample of channel.subarray(i * block, (i + 1) * block)) sum += sample ** 2;
    return (sum * ears) / block;
  });
  const mean = (values: readonly number[]) =>
    values.reduce((sum, value) => sum + value, 0) / Math.max(1, values.length);
  const heard = powers.filter((power) => power > 1e-7);
  return -0.691 + 10 * Math.log10(mean(heard.filter((power) => power > mean(heard) / 10)) + 1e-12);
}

/** Loudness on a phone, whose speaker gives nothing below 400 Hz. */
export const phoneLoudness = (samples: Float32Array): number => loudness([highPass(samples, 400)]);

/** The measure by which all sounds are set: as loud on a phone, or at most a little less than elsewhere. */
export const levelOf = (samples: Float32Array): number => Math.max(phoneLoudness(samples) + 2, loudness([samples]) - 5);

/** Factor that changes loudness by so many decibels. */
export const gainFor = (decibels: number): number => 10 ** (decibels / 20);

/** The two filters of the standard: what the head does, and what the ear does not hear. */
function weigh(samples: Float32Array): Float32Array {
  const shelf = Math.tan((Math.PI * 1681.974) / rate);
  const top = 10 ** (3.99984 / 20);
  const edge = top ** 0.4996667;
  const q = 0.7071752;
  const a0 = 1 + shelf / q + shelf * shelf;
  const headed = biquad(samples, {
    b0: (top + (edge * shelf) / q + shelf * shelf) / a0,
    b1: (2 * (shelf * shelf - top)) / a0,
    b2: (top - (edge * shelf) / q + shelf * shelf) / a0,
    a1: (2 * (shelf * shelf - 1)) / a0,
    a2: (1 - shelf / q + shelf * shelf) / a0,
  });
  const low = Math.tan((Math.PI * 38.13547) / rate);
  const lowQ = 0.500327;
  const c0 = 1 + low / lowQ + low * low;
  return biquad(headed, {
    b0: 1,
    b1: -2,
    b2: 1,
    a1: (2 * (low * low - 1)) / c0,
    a2: (1 - low / lowQ + low * low) / c0,
  });
}
