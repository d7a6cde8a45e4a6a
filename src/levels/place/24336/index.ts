import { effect, type Placed, type PlaceListOptions, show } from '../../../common/place/index.ts';

/** Twelve headphones, twelve tunes; a wrong one costs ten seconds. */
export default {
  items: Object.fromEntries([2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 22, 23].map((id): [number, Placed] => [id, {}])),
  costs: 10,
  heard: true,
  closing: [show('lights', 0.4), effect('applause')],
} satisfies PlaceListOptions;
