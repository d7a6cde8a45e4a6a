/** Old tunes, each on the instrument that makes it funniest. */
import { quote } from '../oldTunes.ts';
import type { LayeredSound } from '../recipe.ts';

/**
 * Both layers of `cancan` need the same `bar`, or tuba and xylophone drift apart. `vol` 0.5 keeps
 * the tuba below the melody.
 */
export const quotes = {
  ode: ['fx', quote('ode', 'bassoon', { octaves: -2 })],
  jacob: ['fx', quote('jacob', 'marimba')],
  twinkle: ['fx', quote('twinkle', 'musicbox', { bar: 2 })],
  cancan: ['fx', quote('cancan', 'xylo', { bar: 0.8 }), quote('cancan', 'tuba', { bar: 0.8, octaves: -3, vol: 0.5 })],
  bridal: ['fx', quote('bridal', 'accordion', { bar: 2.4 })],
  jasmine: ['fx', quote('jasmine', 'flute', { bar: 2.2 })],
} satisfies Record<string, LayeredSound>;
