/** What a place sounds like when nobody does anything: long and quiet, to lie under music. */
import { hiss, type LayeredSound, scatter, tone, vox } from '../recipe.ts';

export const ambience = {
  /** Rain outside, some drops nearer. */
  drizzle: [
    'bed:7',
    hiss({ f: [1100, 1100], t: 7.6, q: 0.6, k: 0, a: 0.6 }),
    ...scatter(46, 7, hiss({ f: [2400, 1500], t: 0.035, q: 4, vol: 0.3 })),
    ...scatter(9, 7, tone({ f: [620, 1150], t: 0.05, a: 0.006, k: 1, vol: 0.35 })),
  ],
  /** A warm night: two crickets that do not agree. */
  crickets: [
    'bed:8',
    hiss({ f: [300, 340], t: 8.8, kind: 'lp', k: 0, a: 0.8, vol: 0.04 }),
    ...[0.3, 1.5, 2.7, 4.9, 6.1, 7.2].map((at) =>
      tone({ f: [2650, 2650], t: 0.34, at, a: 0.05, k: 0, trem: [24, 1], vol: 0.5 }),
    ),
    ...[1.1, 3.4, 5.4].map((at) => tone({ f: [2210, 2210], t: 0.5, at, a: 0.08, k: 0, trem: [17, 1], vol: 0.28 })),
  ],
  /** A hall or a market full of people, none of whom one understands. */
  bustle: [
    'bed:8',
    ...[0, 1, 2, 3, 4, 5].map((i) =>
      vox('a o e . a u . o a e . i e o . a . u e a o . e a'.replaceAll('.', 'm'), {
        f: [105 + i * 31, 128 + i * 24, 98 + i * 35],
        t: 8 - i * 0.13,
        gap: 0.3,
        at: i * 0.17,
        scale: 0.96 + i * 0.06,
        breath: 0.5,
        trem: [0.23 + i * 0.09, 0.8],
      }),
    ),
    hiss({ f: [500, 500], t: 8.8, kind: 'lp', k: 0, a: 0.8, vol: 0.15 }),
    ...scatter(7, 8, tone({ f: [1900, 1850], t: 0.07, k: 2.5, vol: 0.16 })),
  ],
  /** Water that comes and goes. */
  waves: [
    'bed:9',
    ...[0, 4.6].map((at) => hiss({ f: [420, 900], t: 2.3, at, a: 2.1, q: 0.7, k: 0.2 })),
    ...[2.2, 6.8].map((at) => hiss({ f: [1300, 480], t: 2.6, at, a: 0.2, q: 0.6, k: 1.4 })),
    ...scatter(14, 9, tone({ f: [380, 760], t: 0.07, a: 0.01, k: 1, vol: 0.22 })),
  ],
  /** Air round a hut, over snow, through fog. */
  breeze: [
    'bed:9',
    hiss({ f: [380, 640], t: 4.2, a: 1.8, q: 2.4, k: 0.5 }),
    hiss({ f: [620, 360], t: 4.6, at: 3.4, a: 1.5, q: 2.4, k: 0.5 }),
    hiss({ f: [500, 430], t: 3.4, at: 6.6, a: 1.4, q: 2.8, k: 0.6, vol: 0.7 }),
  ],
} satisfies Record<string, LayeredSound>;
