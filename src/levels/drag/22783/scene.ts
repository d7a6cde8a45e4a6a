import { lastPicture, rankScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Nine huddles on a wet field. */
const huddle = (i: number) => ({
  at: [((i % 3) - 1) * 372, (1 - Math.floor(i / 3)) * 372] as const,
  size: [350, 350] as const,
  ring: 118,
});

export default rankScene({
  id: -22783,
  level,
  texts,
  strip: [
    51, 34, 26, 24, 23, 18, 9, 7, 35, 8, 32, 44, 31, 30, 29, 12, 11, 10, 5, 4, 21, 17, 41, 40, 39, 38, 27, 25, 28, 20,
    13, 46, 45, 43, 42, 37, 36, 33,
  ],
  size: [104, 117],
  placed: 'done',
  places: Object.fromEntries(Array.from({ length: 9 }, (_, i) => [i + 1, huddle(i)])),
  chart: [1140, 1140],
  zoom: [1, 0.66],
  over: [lastPicture('pomelo')],
  front: [
    ...Array.from({ length: 9 }, (_, i) => sprite(`shower=hose${i + 1}`, { at: huddle(i).at, active: false })),
    sprite('referee=19', { at: [186, 186] }),
    sprite('keeper1=125', { at: [-186, 186] }),
    sprite('keeper2=126', { at: [-186, -186] }),
  ],
});
