import { effect, moveBy, moveTo, type PileOptions, show } from '../../../common/drag/index.ts';

/** Whoever is taken by the hand leans with the ship. When all is level, the porpoise looks from the middle. */
export default {
  deals: 'all',
  heap: 0.84,
  leans: 14,
  groups: {
    1: [4, 5, 8, 11, 12, 18, 19, 20, 21, 22, 23, 26, 27],
    2: [6, 7, 9, 10, 13, 14, 15, 16, 17, 24, 25, 28, 29, 30],
  },
  opening: [moveTo('back', { angle: -4 }, 0.6), effect('horn')],
  closing: [
    moveTo('back', { angle: 0 }, 0.6),
    effect('splash'),
    show('porpoise', 0.2),
    moveBy('porpoise', { y: 70 }, 0.3),
  ],
} satisfies PileOptions;
