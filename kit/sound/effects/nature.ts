/** Water, weather and fire. */
import { gm, hiss, type LayeredSound, rep, tone } from '../recipe.ts';

/**
 * Repeated drops lie over one long noise that hides their regular beat. In `pour` sixteen of them,
 * 0.075 s apart, end at 1.215, just inside the 1.25 s of hiss, so a longer pour needs both numbers
 * raised. `rain` and `fire` keep their last crackle within the loop: 23 times 0.12 is 2.76 of 3 s,
 * 13 times 0.14 is 1.82 of 2. The gusts of `wind` overlap from 1.3 to 1.6, and the second runs to
 * 3.0, past the loop of 2.6.
 */
export const nature = {
  drip: [
    'fx',
    tone({ f: [520, 1350], t: 0.07, a: 0.004, k: 1 }),
    tone({ f: [700, 1700], t: 0.05, at: 0.13, vol: 0.4, k: 1 }),
  ],
  splash: [
    'fx',
    hiss({ f: [3200, 700], t: 0.5, q: 0.7, k: 2.2 }),
    ...rep(5, 0.06, tone({ f: [430, 980], t: 0.06, at: 0.08, vol: 0.25 })),
  ],
  pour: [
    'fx',
    ...rep(
      16,
      0.075,
      tone({ f: [380, 820], t: 0.09, a: 0.01, vol: 0.4 }),
      tone({ f: [560, 1240], t: 0.05, at: 0.04, vol: 0.25 }),
    ),
    hiss({ f: [1300, 2300], t: 1.25, a: 0.1, q: 0.8, k: 0.4, vol: 0.4 }),
  ],
  bubbles: ['fx', ...rep(6, 0.09, tone({ f: [240, 700], t: 0.08, a: 0.01, k: 1 }))],
  rain: [
    'bed:3',
    hiss({ f: [1500, 1500], t: 3.3, q: 0.7, k: 0, a: 0.3 }),
    ...rep(24, 0.12, hiss({ f: [3000, 2000], t: 0.03, q: 4, vol: 0.7 })),
  ],
  wind: [
    'bed:2.6',
    hiss({ f: [350, 750], t: 1.6, a: 0.7, q: 3, k: 0.5 }),
    hiss({ f: [700, 330], t: 1.7, at: 1.3, a: 0.5, q: 3, k: 0.5 }),
  ],
  sea: ['bed:3', gm('sea', 'C5', { len: 3, vel: 100, tail: 0.5 })],
  fire: [
    'bed:2',
    hiss({ f: [400, 450], t: 2.2, q: 0.6, k: 0, a: 0.2 }),
    ...rep(14, 0.14, hiss({ f: [2600, 1400], t: 0.025, q: 2, vol: 1.4 })),
  ],
  thunder: [
    'fx',
    hiss({ f: [4200, 900], t: 0.14, vol: 1 }),
    hiss({ f: [1700, 200], t: 1.8, at: 0.06, kind: 'lp', k: 1.6, trem: [7, 0.5], vol: 1.6 }),
  ],
  bolt: [
    'fx',
    tone({ f: [1500, 200], t: 0.26, wave: 'sqr', trem: [46, 0.8], k: 1, vol: 0.35 }),
    hiss({ f: [4000, 500], t: 0.7, at: 0.03, q: 0.7, k: 2.4, trem: [19, 0.4], vol: 1.6 }),
  ],
} satisfies Record<string, LayeredSound>;
