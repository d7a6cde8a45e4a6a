/** Filters over whole sounds. All files are made at one rate. */

/** Samples a second of every baked sound. */
export const rate = 44100;

/** Factors of a second-order filter, divided by a0. */
export interface Biquad {
  b0: number;
  b1: number;
  b2: number;
  a1: number;
  a2: number;
}

export function biquad(samples: Float32Array, { b0, b1, b2, a1, a2 }: Biquad): Float32Array {
  const out = new Float32Array(samples.length);
  let x1 = 0;
  let x2 = 0;
  let y1 = 0;
  let y2 = 0;
  for (let i = 0; i < out.length; i++) {
    const x = samples[i] ?? 0;
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    x2 = x1;
    x1 = x;
    y2 = y1;
    y1 = y;
    out[i] = y;
  }
  return out;
}

/** Nothing below `hertz`. */
export function highPass(samples: Float32Array, hertz: number): Float32Array {
  const angle = (2 * Math.PI * hertz) / rate;
  const cos = Math.cos(angle);
  const alpha = Math.sin(angle) / Math.SQRT2;
  const a0 = 1 + alpha;
  const b0 = (1 + cos) / 2 / a0;
  return biquad(samples, { b0, b1: -2 * b0, b2: b0, a1: (-2 * cos) / a0, a2: (1 - alpha) / a0 });
}

/** Takes the sting out of the tops, gently. */
export function soften(samples: Float32Array, hertz: number): Float32Array {
  const share = 1 - Math.exp((-2 * Math.PI * hertz) / rate);
  let first = 0;
  let second = 0;
  return samples.map((x) => {
    first += share * (x - first);
    second += share * (first - second);
    return second;
  });
}

export function peakOf(samples: Float32Array): number {
  let peak = 0;
  for (const sample of samples) peak = Math.max(peak, Math.abs(sample));
  return peak;
}

/** Adds `from` times `gain` to `to`, beginning at a sample of it. */
export function mixInto(to: Float32Array, from: Float32Array, gain: number, start = 0): void {
  const end = Math.min(from.length, to.length - start);
  for (let i = 0; i < end; i++) to[start + i] = (to[start + i] ?? 0) + (from[i] ?? 0) * gain;
}

/** Both sides as one. */
export const middleOf = (left: Float32Array, right: Float32Array): Float32Array =>
  left.map((sample, i) => (sample + (right[i] ?? 0)) / 2);
