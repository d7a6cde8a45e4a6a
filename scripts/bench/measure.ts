/** What a measurement answers, and how times are compared fairly. */

export interface Measure {
  what: string;
  value: number;
  /** At most this much; left out where the number is only for knowing. */
  limit?: number;
  /** 'KB', 'ms'; none for counts and ratios. */
  unit?: string;
}

export const median = (values: readonly number[]): number =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/** How many times longer one work takes than the other: both in turn, seven rounds, the middle one counts. */
export function ratioOf(work: () => void, other: () => void): number {
  const time = (run: () => void) => {
    const begin = performance.now();
    run();
    return performance.now() - begin;
  };
  for (let warm = 0; warm < 3; warm++) {
    work();
    other();
  }
  return median(Array.from({ length: 7 }, () => time(work) / time(other)));
}
