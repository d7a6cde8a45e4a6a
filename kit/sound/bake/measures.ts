/** Judges a finished sound by numbers, for whoever cannot listen to two hundred of them each time. */
import { peakOf, rate } from './filters.ts';
import { loudness, phoneLoudness } from './loudness.ts';

export interface Measures {
  seconds: number;
  /** Loudness of its loudest moment. */
  loudness: number;
  /** How much of that a phone's speaker keeps, in decibels. */
  phone: number;
  peak: number;
  /** Middle of its spectrum in Hz. */
  centre: number;
  /** Share of its power below 300 Hz: what thumps on headphones. */
  low: number;
  /** Share of its power above 6 kHz. */
  sharp: number;
  /** Milliseconds until it reaches a quarter of its peak. */
  attack: number;
}

export function measure(samples: Float32Array): Measures {
  const peak = peakOf(samples);
  const whole = loudness([samples]);
  return {
    seconds: samples.length / rate,
    loudness: whole,
    phone: phoneLoudness(samples) - whole,
    peak,
    ...colour(samples),
    attack: (samples.findIndex((sample) => Math.abs(sample) >= peak / 4) / rate) * 1000,
  };
}

/** What is wrong with a sound; endless ones and music are measured more kindly. */
export function complaintsAbout(sound: Measures, kind: string): string[] {
  const endless = kind === 'bed' || kind === 'music';
  const faults: [boolean, string][] = [
    [sound.peak < 0.02, 'silent'],
    [sound.peak > 0.751, 'too high a peak'],
    [sound.seconds < 0.05, 'too short'],
    [!endless && sound.seconds > 3, 'long'],
    [sound.phone < -6, 'lost on a phone: add a layer above 400 Hz'],
    [sound.centre > 4500 || sound.sharp > 0.3, 'harsh'],
    [kind === 'ui' && sound.attack > 25, 'answers late'],
  ];
  return faults.filter(([wrong]) => wrong).map(([, text]) => text);
}

function colour(samples: Float32Array): Pick<Measures, 'centre' | 'low' | 'sharp'> {
  const powers = spectrum(samples);
  const width = rate / 2 / powers.length;
  let [power, weighted, low, high] = [1e-12, 0, 0, 0];
  for (const [i, value] of powers.entries()) {
    power += value;
    weighted += value * i * width;
    if (i * width < 300) low += value;
    if (i * width > 6000) high += value;
  }
  return { centre: weighted / power, low: low / power, sharp: high / power };
}

/** Power by frequency, from 0 to half the rate. */
function spectrum(samples: Float32Array): Float64Array {
  const size = 2 ** Math.ceil(Math.log2(Math.max(2, samples.length)));
  const real = new Float64Array(size);
  const imaginary = new Float64Array(size);
  const bits = Math.log2(size);
  for (const [i, sample] of samples.entries()) real[reversed(i, bits)] = sample;
  for (let half = 1; half < size; half *= 2)
    for (let k = 0; k < half; k++) {
      const [cos, sin] = [Math.cos((-Math.PI * k) / half), Math.sin((-Math.PI * k) / half)];
      for (let i = k; i < size; i += 2 * half) {
        const [a, b, c, d] = [real[i] ?? 0, imaginary[i] ?? 0, real[i + half] ?? 0, imaginary[i + half] ?? 0];
        const [x, y] = [c * cos - d * sin, c * sin + d * cos];
        [real[i], imaginary[i], real[i + half], imaginary[i + half]] = [a + x, b + y, a - x, b - y];
      }
    }
  return real.map((value, i) => value ** 2 + (imaginary[i] ?? 0) ** 2).subarray(0, size / 2);
}

function reversed(value: number, bits: number): number {
  let out = 0;
  for (let i = 0; i < bits; i++) out |= ((value >> i) & 1) << (bits - 1 - i);
  return out;
}
