/** What a measurement answers, and how times are compared fairly. */

export interface Measure {
  what: string;
  value: number;
  /** At most this much; left out where the number is only for knowing. */
  limit?: number;
  /** 'KB', 'ms'; none for counts and ratios. */
  unit?: string;
}

/** Milliseconds that some work takes. */
export function timeOf(work: () => void): number {
  const begin = performance.now();
  work();
  return performance.now() - begin;
}

/**
 * How many times longer one thing takes than the other, both given as functions that answer their milliseconds.
 * They take turns, and the fastest round of each counts: whatever else the machine does only makes rounds slower.
 */
export function ratioOf(one: () => number, other: () => number, rounds = 15): number {
  let [fastest, otherFastest] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  for (let round = 0; round < rounds; round++) {
    fastest = Math.min(fastest, one());
    otherFastest = Math.min(otherFastest, other());
  }
  return fastest / otherFastest;
}
