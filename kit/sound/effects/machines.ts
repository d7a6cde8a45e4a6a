/** Traffic, engines, and what goes off with a bang. */
import { gm, hiss, type LayeredSound, rep, tone } from '../recipe.ts';

/**
 * Layers of one entry are tied by their times, so change those together. In `engine` and `plane`
 * the layers outlast the loop by exactly their attack, 2.2 s for `bed:2` with `a` 0.2, as the soft
 * ends need room outside the loop. `train` fills its loop with four strokes of 0.5 s. In `start`
 * the third crank begins at 0.34 and ends at 0.46, before the engine catches at 0.55. The second
 * notes of `horn` and `danger` fall two steps in, at 0.32 and 0.2, where their second tones begin.
 * The halves of `siren` fill its 0.8 s turn without a pause.
 */
export const machines = {
  engine: [
    'bed:2',
    tone({ f: [88, 92], t: 2.2, wave: 'saw', trem: [14, 0.5], k: 0, a: 0.2 }),
    hiss({ f: [620, 650], t: 2.2, q: 1, k: 0, a: 0.2, trem: [14, 0.8], vol: 0.7 }),
  ],
  start: [
    'fx',
    ...rep(3, 0.17, hiss({ f: [700, 1000], t: 0.12, q: 2 }), tone({ f: [130, 160], t: 0.12, wave: 'saw', vol: 0.5 })),
    tone({ f: [80, 130], t: 1, at: 0.55, wave: 'saw', trem: [17, 0.5], k: 1 }),
    hiss({ f: [500, 800], t: 1, at: 0.55, trem: [17, 0.7], k: 1 }),
  ],
  brake: [
    'fx',
    tone({ f: [1150, 820], t: 0.6, wave: 'tri', vib: [28, 0.5], a: 0.05, k: 0.8, vol: 0.5 }),
    hiss({ f: [1900, 1300], t: 0.6, a: 0.05, q: 3, k: 0.8 }),
  ],
  horn: [
    'fx',
    gm('clarinet', 'F4,A4 - F4,A4', { step: 0.16, len: 0.16, vel: 110, tail: 0.1 }),
    tone({ f: [349, 349], t: 0.14, wave: 'saw', k: 0.2, vol: 0.25 }),
    tone({ f: [440, 440], t: 0.3, at: 0.32, wave: 'saw', k: 0.3, vol: 0.25 }),
  ],
  siren: [
    'fx',
    ...rep(
      2,
      0.8,
      tone({ f: [620, 930], t: 0.4, wave: 'tri', k: 0.05, a: 0.02 }),
      tone({ f: [930, 620], t: 0.4, at: 0.4, wave: 'tri', k: 0.05, a: 0.02 }),
    ),
  ],
  train: [
    'bed:2',
    ...rep(
      4,
      0.5,
      hiss({ f: [900, 600], t: 0.1, q: 1.2 }),
      hiss({ f: [800, 500], t: 0.1, at: 0.13, q: 1.2 }),
      gm('wood', 'C3', { len: 0.05, vel: 60, tail: 0.05 }),
    ),
  ],
  plane: [
    'bed:3',
    hiss({ f: [700, 760], t: 3.3, q: 1.5, k: 0, a: 0.3 }),
    tone({ f: [190, 196], t: 3.3, wave: 'saw', k: 0, a: 0.3, vol: 0.25, vib: [3, 0.2] }),
  ],
  referee: [
    'fx',
    tone({ f: [2050, 2050], t: 0.4, trem: [32, 0.6], a: 0.02, k: 0.4 }),
    hiss({ f: [2300, 2300], t: 0.4, q: 4, k: 0.4, vol: 0.5 }),
  ],
  danger: [
    'fx',
    ...rep(
      2,
      0.42,
      gm('clarinet', 'E5 - Bb4', { step: 0.1, len: 0.19, vel: 105, tail: 0.05 }),
      tone({ f: [660, 660], t: 0.18, wave: 'tri', vol: 0.3, k: 0.3 }),
      tone({ f: [466, 466], t: 0.18, at: 0.2, wave: 'tri', vol: 0.3, k: 0.3 }),
    ),
  ],
  zap: [
    'fx',
    tone({ f: [1500, 260], t: 0.28, wave: 'sqr', trem: [46, 0.8], k: 1, vol: 0.4 }),
    hiss({ f: [4200, 1600], t: 0.25, trem: [46, 0.9], vol: 0.5 }),
  ],
  boom: [
    'fx',
    tone({ f: [210, 45], t: 0.8, k: 2, vol: 0.6 }),
    hiss({ f: [3200, 240], t: 1, kind: 'lp', k: 2.2, vol: 1.6 }),
    gm('gun', 'C4', { len: 0.8, vel: 105, tail: 0.5 }),
  ],
  gun: ['fx', gm('gun', 'E4', { len: 0.4, vel: 110, tail: 0.3 }), hiss({ f: [3500, 600], t: 0.12, vol: 1.2 })],
} satisfies Record<string, LayeredSound>;
