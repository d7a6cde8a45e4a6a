/** What makes a level weaker than it could be, though nothing about it is wrong. */

/** In this order they are listed. */
export const KINDS = {
  blind: 'won without looking: taps on a grid find everything in time',
  buttons: 'won without reading: the look of the buttons tells the right one',
  late: 'the popup lets wait after the last move',
  cut: 'the popup cuts the last words short',
  line: 'everybody stands on one line',
} as const;

export interface Weakness {
  kind: keyof typeof KINDS;
  /** What was measured, in words. */
  text: string;
  /** The same to sort by: more is weaker. */
  size: number;
}
