import {
  effect,
  hide,
  itemsOf,
  moveBy,
  type PlaceListOptions,
  pause,
  say,
  show,
  together,
} from '../../../common/place/index.ts';

/** Zero degrees in two kitchens; in the end each stands in the other one's. */
export default {
  items: {
    ...itemsOf('north', 53, 38, 48, 43, 52, 47, 36, 51, 46, 41),
    ...itemsOf('south', 37, 50, 45, 40, 42, 49, 44, 39, 35, 34),
  },
  closing: [
    effect('phone'),
    say('call'),
    together(hide('north', 0.3), hide('south', 0.3)),
    moveBy('north', { x: 380 }, 0.01),
    moveBy('south', { x: -380 }, 0.01),
    effect('door'),
    pause(0.4),
    together(show('north', 0.3), show('south', 0.3)),
  ],
} satisfies PlaceListOptions;
