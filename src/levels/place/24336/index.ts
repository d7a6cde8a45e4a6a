import { effect, hide, type Placed, type PlaceListOptions, pause, show, swap } from '../../../common/place/index.ts';

/** Twelve headphones, twelve tunes; a wrong one costs ten seconds. */
export default {
  items: Object.fromEntries([2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 22, 23].map((id): [number, Placed] => [id, {}])),
  costs: 10,
  heard: true,
  // The one who could not sleep wants one more.
  closing: [
    hide('cat'),
    swap('sleepless', 'thirteenth'),
    show('night'),
    effect('applause'),
    show('lights', 0.4),
    pause(0.8),
  ],
} satisfies PlaceListOptions;
