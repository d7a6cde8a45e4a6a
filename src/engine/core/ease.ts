/** How a move speeds up and slows down: from 0 to 1 over a time from 0 to 1. */
import type { EaseName } from '../art.ts';

/**
 * Results may leave 0 to 1 on the way: `backOut` climbs to about 1.1. Most curves do not clamp `t`
 * either; `quadOut(2)` is 0 again.
 */
export type Ease = (t: number) => number;

const bounceOut: Ease = (t) => {
  // This is 2.75 squared, so the first arc reaches 1 at t = 1 / 2.75, and the later arcs, dipping
  // to 0.75, 0.9375 and 0.984375, join at 1 too.
  const n = 7.5625;
  if (t < 1 / 2.75) return n * t * t;
  if (t < 2 / 2.75) return n * (t - 1.5 / 2.75) ** 2 + 0.75;
  if (t < 2.5 / 2.75) return n * (t - 2.25 / 2.75) ** 2 + 0.9375;
  return n * (t - 2.625 / 2.75) ** 2 + 0.984375;
};

const OVERSHOOT = 1.70158;

export const EASES: Record<EaseName, Ease> = {
  linear: (t) => t,
  quadIn: (t) => t * t,
  quadOut: (t) => t * (2 - t),
  quadInOut: (t) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
  cubicIn: (t) => t ** 3,
  cubicOut: (t) => 1 - (1 - t) ** 3,
  sineIn: (t) => 1 - Math.cos((t * Math.PI) / 2),
  sineOut: (t) => Math.sin((t * Math.PI) / 2),
  sineInOut: (t) => (1 - Math.cos(Math.PI * t)) / 2,
  // Without the guard the move would end at 1 - 1/1024, just short of its goal.
  expoOut: (t) => (t >= 1 ? 1 : 1 - 2 ** (-10 * t)),
  backIn: (t) => t * t * ((OVERSHOOT + 1) * t - OVERSHOOT),
  backOut: (t) => 1 + (t - 1) ** 2 * ((OVERSHOOT + 1) * (t - 1) + OVERSHOOT),
  bounceOut,
  elasticOut: (t) =>
    t <= 0 || t >= 1 ? Math.round(t) : 2 ** (-10 * t) * Math.sin(((t - 0.075) * 2 * Math.PI) / 0.3) + 1,
  step: (t) => (t < 1 ? 0 : 1),
};
