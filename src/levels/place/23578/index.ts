import { hit, moveBy, type Placed, type PlaceListOptions, pause, show, together } from '../../../common/place/index.ts';

/** Arrivals: whoever is met falls into somebody's arms, without a word. */
export default {
  items: Object.fromEntries([25, 32, 31, 30, 36, 28, 38, 33, 29, 27, 34, 35].map((id): [number, Placed] => [id, {}])),
  hit: hit.boxes,
  closing: [
    show('hand', 0.2),
    moveBy('hand', { y: -70 }, 0.5),
    pause(0.3),
    together(moveBy('hand', { y: 300 }, 0.7), moveBy('lemon', { y: 300 }, 0.7)),
  ],
} satisfies PlaceListOptions;
