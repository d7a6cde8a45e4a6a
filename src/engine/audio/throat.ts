/** A voice without words: air through vocal cords, shaped by a mouth. Speech, singing and animals are all made of it. */

/** Vowels, and `m` for a closed mouth. */
export type VowelCode = 'a' | 'o' | 'e' | 'i' | 'u' | 'v' | 'E' | 'm';

/** How a syllable begins: k a click of the tongue, s a hiss, h a breath, n a hum. */
export type Onset = 'k' | 's' | 'h' | 'n';

export interface Syllable {
  /** Start and length in seconds. */
  at: number;
  seconds: number;
  onset?: Onset;
  /** Vowels it glides through. */
  vowels: readonly VowelCode[];
  /** Pitch points in Hz, from its start to its end. */
  pitch: readonly number[];
  /** 1 when left out. */
  loudness?: number;
}

export interface Throat {
  /** Size as a factor on the resonances: above 1 smaller and brighter. */
  scale?: number;
  breath?: number;
  growl?: number;
  /** Trembling pitch: times a second, depth in semitones. */
  vibrato?: readonly [rate: number, depth: number];
  /** Trembling loudness: times a second, depth 0 to 1. */
  tremolo?: readonly [rate: number, depth: number];
}

/** The three resonances of each vowel in Hz. */
const resonances: Record<VowelCode, readonly [number, number, number]> = {
  a: [820, 1250, 2600],
  o: [520, 880, 2500],
  e: [500, 1250, 2450],
  i: [300, 2250, 3000],
  u: [330, 720, 2350],
  v: [300, 1850, 2300],
  E: [560, 1750, 2550],
  m: [260, 950, 2200],
};

/** Seconds until the vowel is free. */
const onsetSeconds: Record<Onset, number> = { k: 0.022, s: 0.05, h: 0.05, n: 0.035 };
/** Strength of the breath during the onset. */
const onsetBreath: Record<Onset, number> = { k: 0.1, s: 0, h: 0.05, n: 0 };

const turn = 2 * Math.PI;
/** Samples between two looks at pitch and vowel. */
const stride = 32;

/** Makes the syllables heard: samples at `rate`, as long as `seconds`, levelled like every other voice. */
export function utter(
  syllables: readonly Syllable[],
  seconds: number,
  throat: Throat,
  rate: number,
): Float32Array<ArrayBuffer> {
  const out = new Float32Array(Math.ceil(seconds * rate));
  const { scale = 1, breath = 0, growl = 0, vibrato, tremolo } = throat;
  const cords = new Cords(rate, growl);
  const mouth = new Mouth(rate, breath);
  for (const { at, seconds: length, onset, vowels, pitch, loudness = 1 } of syllables) {
    const start = Math.round(at * rate);
    const samples = Math.round(length * rate);
    const opening = onset ? onsetSeconds[onset] : 0;
    for (let i = 0; i < samples && start + i < out.length; i++) {
      const time = i / rate;
      if (i % stride === 0) {
        const share = i / samples;
        mouth.form(vowels, share, scale);
        const tremble = vibrato ? 2 ** ((vibrato[1] * Math.sin(turn * vibrato[0] * (at + time))) / 12) : 1;
        cords.tune(glide(pitch, share) * tremble);
      }
      const begun = onset === undefined || time >= opening;
      const voiced = begun ? 1 : onset === 'n' ? 0.45 : 0;
      const pressure = cords.next();
      const air = breath * 0.12 * (cords.open ? 1 : 0.4) + (begun ? 0 : onsetBreath[onset]);
      let sample = mouth.pass(pressure * voiced + cords.noise * air);
      if (!begun && onset === 's') sample += cords.hiss() * 0.006 * Math.sin((Math.PI * time) / opening);
      let swell = Math.min(1, time / 0.012) * Math.min(1, (samples - i) / rate / 0.03) * loudness;
      if (onset === 'k' && time < 0.012) swell *= 0.1;
      if (tremolo) swell *= 1 - tremolo[1] * (0.5 + 0.5 * Math.sin(turn * tremolo[0] * time));
      out[start + i] = (out[start + i] ?? 0) + sample * swell;
    }
  }
  return levelled(out);
}

/** Value between the points at `share` of the way, without corners. */
function glide(points: readonly number[], share: number): number {
  const place = Math.min(share, 0.9999) * (points.length - 1);
  const index = Math.floor(place);
  const from = points[index] ?? 0;
  const between = place - index;
  return from + ((points[index + 1] ?? from) - from) * between * between * (3 - 2 * between);
}

/** Air that one opening of the vocal cords lets through. */
const flow = Float32Array.from({ length: 1026 }, (_, i) => {
  const part = (i / 1024) % 1;
  if (part < 0.45) return 0.5 - 0.5 * Math.cos((Math.PI * part) / 0.45);
  return part < 0.62 ? Math.cos(((Math.PI / 2) * (part - 0.45)) / 0.17) : 0;
});

class Cords {
  /** The last random number, from -1 to 1. */
  noise = 0;
  private phase = 0;
  private step = 0;
  private boost = 1;
  private wobble = 0;
  private lastFlow = 0;
  private lastSlope = 0;
  private lastNoise = 0;
  private chance = 12345;

  constructor(
    private readonly rate: number,
    private readonly growl: number,
  ) {}

  get open(): boolean {
    return this.phase < 0.62;
  }

  tune(hertz: number): void {
    this.step = hertz / this.rate;
    this.boost = Math.min(15, this.rate / hertz / 12);
  }

  next(): number {
    this.phase += this.step * (1 + this.wobble);
    if (this.phase >= 1) {
      this.phase -= 1;
      this.wobble = (this.random() - 0.5) * (0.02 + this.growl * 0.35);
    }
    const place = this.phase * 1024;
    const index = Math.floor(place);
    const from = flow[index] ?? 0;
    const air = from + ((flow[index + 1] ?? 0) - from) * (place - index);
    const slope = (air - this.lastFlow) * this.boost;
    this.lastFlow = air;
    // brightened, so that the second resonance is heard and vowels differ
    const pressure = slope - 0.75 * this.lastSlope;
    this.lastSlope = slope;
    this.noise = this.random() * 2 - 1;
    return pressure;
  }

  /** Only the high part of the noise. */
  hiss(): number {
    const high = this.noise - this.lastNoise;
    this.lastNoise = this.noise;
    return high;
  }

  private random(): number {
    this.chance = (Math.imul(this.chance, 1664525) + 1013904223) >>> 0;
    return this.chance / 2 ** 32;
  }
}

/** Three resonances side by side; each vowel peaks at the same gain. */
class Mouth {
  private readonly bands: readonly Band[];
  private before = 0;
  private last = 0;

  constructor(
    private readonly rate: number,
    breath: number,
  ) {
    const widening = 1 + breath * 0.4;
    this.bands = [
      new Band(70 * widening, 1, rate),
      new Band(110 * widening, -1, rate),
      new Band(170 * widening, 0.5, rate),
    ];
  }

  form(vowels: readonly VowelCode[], share: number, scale: number): void {
    for (const [i, band] of this.bands.entries()) {
      const points = vowels.map((vowel) => (resonances[vowel][i] ?? 0) * scale);
      band.aim(Math.min(glide(points, share), this.rate * 0.45));
    }
  }

  pass(pressure: number): number {
    const input = pressure - this.before;
    this.before = this.last;
    this.last = pressure;
    let sum = 0;
    for (const band of this.bands) sum += band.pass(input);
    return sum;
  }
}

class Band {
  private readonly radius: number;
  private turning = 0;
  private last = 0;
  private before = 0;

  constructor(
    width: number,
    private readonly gain: number,
    private readonly rate: number,
  ) {
    this.radius = Math.exp((-Math.PI * width) / rate);
  }

  aim(hertz: number): void {
    this.turning = 2 * this.radius * Math.cos((turn * hertz) / this.rate);
  }

  pass(input: number): number {
    const squared = this.radius * this.radius;
    const out = ((1 - squared) / 2) * input + this.turning * this.last - squared * this.before;
    this.before = this.last;
    this.last = out;
    return out * this.gain;
  }
}

/** Every line at the same loudness, with a soft top. */
function levelled(samples: Float32Array<ArrayBuffer>): Float32Array<ArrayBuffer> {
  let energy = 0;
  let sounding = 0;
  for (const sample of samples) {
    if (Math.abs(sample) <= 1e-4) continue;
    energy += sample * sample;
    sounding++;
  }
  const gain = 0.07 / Math.sqrt(energy / Math.max(1, sounding) + 1e-12);
  return samples.map((sample) => {
    const loud = Math.abs(sample * gain);
    return Math.sign(sample) * (loud < 0.2 ? loud : 0.2 + 0.2 * Math.tanh((loud - 0.2) / 0.2));
  });
}
