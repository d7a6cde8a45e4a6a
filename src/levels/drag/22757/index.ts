import { bump, cutTo, effect, type PileOptions } from '../../../common/drag/index.ts';

/** What is missing in a window hangs above its roof. One of them would not find his glasses in the dark: they come last, and he finds them. */
export default {
  deals: 'open',
  heap: 0.64,
  dis: 80,
  needs: { 6: Array.from({ length: 15 }, (_, i) => i + 1).filter((id) => id !== 6) },
  closing: [effect('twinkle'), cutTo('found'), bump('glasses')],
} satisfies PileOptions;
