import { cutTo, effect, hide, moveTo, type PileOptions, show, together } from '../../../common/drag/index.ts';

/** What leans over to the porpoise. */
const TILTED = ['boat', 'rails', 'crowded'];

/** Whoever is taken by the hand leans with the ship. When all is level, the porpoise shows what it can do. */
export default {
  deals: 'all',
  heap: 0.84,
  leans: 14,
  groups: {
    1: [4, 5, 8, 11, 12, 18, 19, 20, 21, 22, 23, 26, 27],
    2: [6, 7, 9, 10, 13, 14, 15, 16, 17, 24, 25, 28, 29, 30],
  },
  opening: [together(...TILTED.map((one) => moveTo(one, { angle: -7 }, 0.6))), effect('horn')],
  dealt: [
    hide(['crowded', 'hanging', 'peeps']),
    show(['captain', 'buoy', 'anchor']),
    together(...TILTED.map((one) => moveTo(one, { angle: 0 }, 0.6))),
  ],
  closing: [moveTo('pier', { y: -700 }, 0.5), effect('splash'), cutTo('open')],
} satisfies PileOptions;
