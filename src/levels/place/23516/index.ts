import {
  effect,
  hide,
  hit,
  moveBy,
  type Placed,
  type PlaceListOptions,
  say,
  show,
  together,
} from '../../../common/place/index.ts';

const HOLDS = [5, 3, 3, 4, 3, 6, 2, 7, 6, 2, 1, 6];

/** Twelve acts, from the first card to the last; some say nothing. */
export default {
  items: Object.fromEntries(HOLDS.map((hold, i): [number, Placed] => [12 - i, { hold }])),
  hit: hit.boxes,
  closing: [
    effect('applause'),
    hide('imgNode/10'),
    show(['front', 'back']),
    together(moveBy('front', { x: -260 }, 1.1), moveBy('back', { x: 260 }, 1.1)),
    say('encore'),
  ],
} satisfies PlaceListOptions;
