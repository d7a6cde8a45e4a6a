import { effect, hit, moveBy, type Placed, type PlaceListOptions, show } from '../../../common/place/index.ts';

/** Eleven groups wait for a young man with two free hands; then he may go home. */
export default {
  items: Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 41].map((id): [number, Placed] => [id, {}])),
  hit: hit.boxes,
  closing: [effect('steps'), moveBy('xia', { x: 520 }, 0.9), show('bed', 0.4), effect('snore')],
} satisfies PlaceListOptions;
