/** Who speaks a line: the numbers from which the voice is made. */
export interface Speaker {
  /** Middle pitch in Hz. */
  f0: number;
  /** Size of the throat as a factor on its resonances: above 1 smaller and brighter. */
  scale: number;
  /** Seconds a syllable takes. */
  syllable: number;
  /** How far the tones of the language move the pitch, in semitones. */
  range: number;
  breath: number;
  growl: number;
  /** Depth of an old or ghostly tremble in semitones. */
  tremble?: number;
}
